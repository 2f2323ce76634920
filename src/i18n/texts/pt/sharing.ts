// Also holds texts that no screen uses yet: see docs/glossary.md.
import type { sharing as english } from '../en/sharing';
import type { Translation } from '../Translation';

/**
 * The type checks keys but not wording: placeholder names such as `{{url}}` and tags such as
 * `<bold>` must match the English by hand. `splitAtTags` turns the footer into two segments,
 * tagged 0 and 1, so a renumbered or nested tag would change the result. Word order and grammar
 * may differ. The delivery texts carry their own article here: "com {{deliveryMethod}}" filled
 * with "um email" gives "com um email", whereas the English sentence holds the "an" itself.
 * Likewise `{{timePeriod}}` stands in brackets, so it needn't agree with "limite".
 */
export const sharing: Translation<typeof english> = {
  'NotifySubscribers:screenTitle': 'Notificar inscritos',
  'NotifySubscribers:subscribers.subTitle':
    'Você tem {{numberOfSubscribers}} inscrito. Divulgue este link com {{deliveryMethod}}',
  'NotifySubscribers:subscribers.subTitlePlural':
    'Você tem {{numberOfSubscribers}} inscritos. Divulgue este link com {{deliveryMethod}}',
  'NotifySubscribers:subscribers.description':
    'Avise seus inscritos sempre que adicionar um link e ganhe mais visitas e engajamento.',
  'NotifySubscribers:subscribers.footer':
    '<0>Você pode enviar até três notificações por dia, com um máximo de dez por semana. </0><1>Por quê?</1>',
  'NotifySubscribers:subscribers.notifyButton': 'Notificar inscritos',
  'NotifySubscribers:subscribers.seePreviewButton': 'Ver prévia',
  'NotifySubscribers:subscribers.seeHowItWent': 'Ver estatísticas',
  'NotifySubscribers:subscribers.deliverySMS': 'um SMS',
  'NotifySubscribers:subscribers.deliveryMethodEmail': 'um email',
  'NotifySubscribers:subscribers.dualDeliveryMethod': 'um email ou SMS',
  'NotifySubscribers:subscribers.success': 'Notificações enviadas em {{dateNotificationSent}}',
  'NotifySubscribers:subscribers.sentMessage':
    '{{numberOfSubscribersWhoReceivedNotification}} inscrito recebeu uma notificação.',
  'NotifySubscribers:subscribers.sentMessagePlural':
    '{{numberOfSubscribersWhoReceivedNotification}} inscritos receberam uma notificação.',
  'NotifySubscribers:subscribers.expressLinkAlertMessage':
    'Os inscritos irão para este link, e não para seu redirecionamento ativo',
  'NotifySubscribers:subscribers.expressLinkAlertTitle': 'Você tem um redirecionamento ativo',
  'NotifySubscribers:subscribers.inActiveAlertTitle': 'Este link está inativo',
  'NotifySubscribers:subscribers.inActiveAlertMessage': 'Ative este link para notificar seus inscritos',
  'NotifySubscribers:subscribers.clickedYourLinkSingle': '{{numberOfClicks}} clicou no seu link.',
  'NotifySubscribers:subscribers.clickedYourLinkPlural': '{{numberOfClicks}} clicaram no seu link.',
  'NotifySubscribers:subscribers.undo': 'Desfazer',
  'NotifySubscribers:noSubscribers.subTitle': 'Compartilhe seu link de inscrição',
  'NotifySubscribers:noSubscribers.description':
    'Compartilhe este link para seu público saber que pode se inscrever na sua Corvessa e acompanhar suas novidades.',
  'NotifySubscribers:enableSubTitle': 'Nenhum inscrito... por enquanto!',
  'NotifySubscribers:enableDescription': 'Ative as inscrições nas Configurações para começar a formar seu público.',
  'NotifySubscribers:enableButton': 'Ativar inscrições',
  'NotifySubscribers:weeklyNotificationLimitErrorMessage': 'Não se preocupe: ele será renovado em {{date}}!',
  'NotifySubscribers:dailyNotificationLimitErrorMessage': 'Não se preocupe: ele será renovado em até 24 horas!',
  'NotifySubscribers:notificationLimitErrorTitle': 'Você atingiu seu limite ({{timePeriod}})',

  'NotificationLimits:title': 'Limites de notificações',
  'NotificationLimits:description':
    'Notificar seus inscritos com cuidado e estratégia aumenta a confiança nas suas notificações e a chance de eles interagirem com elas. Seu limite diário será renovado em até 24 horas.',
  'NotificationLimits:doneButton': 'Concluído',

  'NotificationPreview:title': 'Prévia da notificação',
  'NotificationPreview:email': 'Email',
  'NotificationPreview:sms': 'SMS',
  'NotificationPreview:from': 'De: {{username}}',
  'NotificationPreview:subject': 'Assunto: 🔔 Novidade: {{linkName}} 🔔',
  'NotificationPreview:message': 'Tem conteúdo novo na Corvessa de {{username}}:',
  'NotificationPreview:buttonPlaceholder': 'Título do seu link',

  'ShareScreens:shareYourCorvessa': 'Compartilhe sua Corvessa',
  'ShareScreens:shareOptions.addCorvessaToSocials': 'Adicionar a Corvessa às suas redes',
  'ShareScreens:shareOptions.shareMyCorvessaTo': 'Compartilhar em...',
  'ShareScreens:shareOptions.myCorvessaQRCode': 'Compartilhar QR code',
  'ShareScreens:shareShopAlert.title': 'As pessoas verão primeiro sua aba “Links”',
  'ShareScreens:shareShopAlert.message':
    'Para sua Loja ser a aba principal, ative “Usar a Loja como aba principal” nas Configurações da Loja.',
  'ShareScreens:shareShopAlert.button': 'Mudar aba principal',
  'ShareScreens:shareLinkHeader': 'Compartilhar link',
  'ShareScreens:shareSocialsHeader': 'Compartilhar nas redes',
  'ShareScreens:defaultMessage': 'Ganhe mais visitantes compartilhando sua Corvessa em todo lugar.',
  'ShareScreens:copySucceed': 'Link copiado',
  'ShareScreens:error': 'Ops! Não conseguimos compartilhar',
  'ShareScreens:copy': 'Copiar',
  'ShareScreens:goToMySocials': 'Ir para {{value}}',
  'ShareScreens:addToSocials': 'Adicionar às redes',
  'ShareScreens:addToSocialsDescriptive':
    'Adicione a URL da sua Corvessa aos seus perfis nas redes sociais para as pessoas encontrarem você com facilidade.',
  'ShareScreens:snapchat':
    'Adicione sua Corvessa ao seu perfil público do Snapchat. É só copiar a URL da sua Corvessa, abrir <bold>Meu perfil público</bold>, tocar em <bold>Editar</bold>, depois em <bold>Corvessa ou site</bold> e em <bold>Adicionar sua Corvessa</bold>, e colar a URL da sua Corvessa no campo <bold>Adicionar Corvessa.</bold>',
  'ShareScreens:instagram':
    'Adicione sua Corvessa ao seu perfil do Instagram. É só copiar a URL da sua Corvessa, abrir <bold>Editar perfil</bold> e colá-la no campo <bold>Site</bold>.',
  'ShareScreens:facebookProfile':
    'Adicione sua Corvessa ao seu perfil do Facebook. É só copiar a URL da sua Corvessa, tocar em <bold>Ver suas informações</bold> no seu perfil, em <bold>Informações de contato</bold> tocar em <bold>Editar</bold> e <bold>Adicionar site</bold>, colar a URL da sua Corvessa no campo <bold>Endereço do site</bold> e tocar em Salvar.',
  'ShareScreens:tiktok':
    'Adicione sua Corvessa ao seu perfil do TikTok. É só copiar a URL da sua Corvessa, abrir seu perfil do TikTok, tocar em <bold>Editar perfil</bold>, colar a URL da sua Corvessa no campo <bold>Site</bold> e tocar em <bold>Salvar</bold>. (Talvez você precise mudar para uma conta comercial do TikTok para ativar essa opção).',
  'ShareScreens:twitch':
    'Adicione sua Corvessa ao seu canal da Twitch. É só copiar a URL da sua Corvessa, abrir seu canal da Twitch, tocar em <bold>Sobre</bold> e depois em <bold>Editar sobre e links</bold>, descer até Links sociais, escrever Corvessa no primeiro campo, colar a URL da sua Corvessa no segundo campo e tocar em Adicionar.',
  'ShareScreens:facebookPage':
    'Adicione sua Corvessa à sua página do Facebook. É só copiar a URL da sua Corvessa, abrir a página <bold>Sobre</bold>, descer até <bold>Outras informações de contato</bold>, tocar em <bold>Informar site</bold> e colar a URL da sua Corvessa no campo <bold>Site</bold>.',
  'ShareScreens:youtube':
    'Adicione sua Corvessa ao seu canal do YouTube. É só copiar a URL da sua Corvessa, abrir seu canal do YouTube, tocar em <bold>Personalizar canal</bold> e depois em <bold>Informações básicas</bold>, em Links adicionar um título e colar a <bold>URL</bold> da sua Corvessa no campo URL, e tocar em <bold>Publicar</bold>.',
  'ShareScreens:linkedin':
    'Adicione sua Corvessa ao seu perfil do LinkedIn. É só copiar a URL da sua Corvessa, abrir seu perfil do LinkedIn, tocar no ícone de lápis, descer até <bold>Informações de contato</bold>, colar a URL da sua Corvessa no campo <bold>URL do site</bold> e tocar em <bold>Aplicar</bold>.',
  'ShareScreens:pinterest':
    'Adicione sua Corvessa ao seu perfil do Pinterest. É só copiar a URL da sua Corvessa, abrir as configurações do Pinterest, colar a URL da sua Corvessa no campo <bold>URL do site</bold> e tocar em <bold>Salvar</bold>.',
  'ShareScreens:x':
    'Adicione sua Corvessa ao seu perfil do X. É só copiar a URL da sua Corvessa, abrir seu perfil, tocar em <bold>Editar perfil</bold> e colar a URL da sua Corvessa no campo <bold>Site</bold>.',

  'ShareToScreen:title': 'Compartilhar em...',
  'ShareToScreen:subText': 'Compartilhe sua Corvessa com todos os seus contatos para que todo mundo a conheça.',
  'ShareToScreen:options.snapchat': 'Compartilhar no Snapchat',
  'ShareToScreen:options.facebook': 'Compartilhar no Facebook',
  'ShareToScreen:options.linkedin': 'Compartilhar no LinkedIn',
  'ShareToScreen:options.x': 'Compartilhar no X',
  'ShareToScreen:options.whatsapp': 'Compartilhar pelo WhatsApp',
  'ShareToScreen:options.messager': 'Compartilhar pelo Messenger',
  'ShareToScreen:options.more': 'Mais opções',

  'ShareLinkScreens:shareLink.heading': 'Compartilhar link',
  'ShareLinkScreens:shareLink.visitorClicksLabel': 'Quando um visitante clica no link compartilhado',
  'ShareLinkScreens:shareLink.customizeLabel': 'Personalizar link',
  'ShareLinkScreens:shareLink.customizeSubLabel': 'Mude o link curto padrão para combinar com sua marca',
  'ShareLinkScreens:shareLink.notifyLabel': 'Notificar inscritos',
  'ShareLinkScreens:shareLink.shareButtonLabel': 'Compartilhar',
  'ShareLinkScreens:destination.heading': 'Destino',
  'ShareLinkScreens:destination.title': 'Quando um visitante clica no link compartilhado:',
  'ShareLinkScreens:destination.TO_PROFILE': 'Levar os visitantes à sua Corvessa e destacar {{title}}',
  'ShareLinkScreens:destination.DIRECT': 'Pular a Corvessa e ir direto para {{url}}',
  'ShareLinkScreens:destination.DIRECT_LOCKED': 'Pular a Corvessa e o bloqueio e ir direto para {{url}}',
  'ShareLinkScreens:destination.DIRECT_NO_URL': 'Pular a Corvessa e ir direto para a URL',
  'ShareLinkScreens:destination.OTHER': 'Levar os visitantes a {{url}}',
  'ShareLinkScreens:customize.heading': 'Personalizar link',
  'ShareLinkScreens:customize.saveButton': 'Salvar',
  'ShareLinkScreens:validation.requiredMessage': 'Este campo é obrigatório',
  'ShareLinkScreens:validation.tooLongMessage': 'O novo caminho pode ter até {{length}} caracteres',
  'ShareLinkScreens:validation.helpMessage':
    'Informe uma palavra ou frase curta com letras, números, hifens (-) e sublinhados (_).',
  'ShareLinkScreens:validation.errorMessage': 'Algo deu errado. Tente novamente.',
  'ShareLinkScreens:validation.unavailableMessage': 'Esse caminho não está disponível. Tente outro.',
  'ShareLinkScreens:validation.notOneOfMessage': 'O caminho precisa ser diferente do atual.',

  'QRCode:title': 'QR code',
  'QRCode:saveToPhotosButton': 'Salvar nas fotos',
  'QRCode:defaultMessage': 'Este é o seu QR code exclusivo. Ele leva as pessoas à sua Corvessa quando é escaneado.',
  'QRCode:permissionIOS':
    'Para salvar seu QR code, abra os ajustes de privacidade do celular e dê à Corvessa acesso à sua galeria de fotos.',
  'QRCode:permissionAndroid':
    'Para salvar seu QR code, abra as configurações de permissões do celular e dê à Corvessa acesso às suas fotos, mídias e arquivos.',
  'QRCode:successTips': 'QR code salvo',
  'QRCode:errorTips': 'Não foi possível salvar o QR code',
  'QRCode:hideLogo': 'Ocultar o logo da Corvessa',
};
