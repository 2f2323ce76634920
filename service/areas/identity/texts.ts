/*
 * Holds the wording of the log-in and sign-up pages in English and Portuguese, as two objects of
 * one shape. The English object is the model: its type is derived from its value, and the
 * Portuguese object is declared with that type. Form errors and kinds of newcomer are looked up by
 * keys that other modules define, so those two groups are tied to their types. Choosing a language
 * is left to the importer.
 */
import type { SignUp } from '../../story/creators.ts';
import type { Problem } from './visitors.ts';

/**
 * The two `satisfies` clauses demand an entry for every `SignUp` and every `Problem`, so a new
 * problem key in visitors.ts doesn't compile until it has a text here. `stories` has no such
 * check: its keys are plain email addresses, which have to be kept in step with the ready-made
 * creators by hand.
 */
const en = {
  logInTitle: 'Welcome back',
  logInHint: 'Pick a ready-made creator, or use your own account.',
  signUpTitle: 'Join Corvessa',
  signUpHint: 'One link for everything you make.',
  or: 'or with your email',
  email: 'Email',
  username: 'Username',
  usernameHint: 'Letters, digits, dots and underscores',
  password: 'Password',
  passwordHint: 'At least 8 characters',
  logIn: 'Log in',
  signUp: 'Create account',
  toSignUp: 'New to Corvessa?',
  toSignUpLink: 'Sign up',
  toLogIn: 'Already have an account?',
  toLogInLink: 'Log in',
  local: 'Local service: these people are made up, and nothing leaves this machine.',
  stories: {
    'maya@example.com': 'Potter with a full page and a shop',
    'theo@example.com': 'Musician with several accounts',
    'ines@example.com': 'Just started, email not verified',
    'lena@example.com': 'Looks after seven pages, signed up by Google',
  },
  asNewcomer: 'or as somebody who has just signed up',
  newcomers: {
    email: { name: 'By email', hint: 'The usual way into onboarding' },
    phone: { name: 'By phone', hint: 'Without an email address' },
    nothing: { name: 'Interrupted', hint: 'Neither email nor username: the app signs out' },
  } satisfies Record<SignUp, { name: string; hint: string }>,
  problems: {
    wrongLogIn: 'That email and password don’t match an account.',
    badEmail: 'Please enter a full email address.',
    emailTaken: 'There is an account with this email already. Log in instead.',
    badUsername: 'Use 3 to 30 letters, digits, dots or underscores.',
    usernameTaken: 'This username is taken.',
    shortPassword: 'Please choose at least 8 characters.',
  } satisfies Record<Problem, string>,
};

/**
 * Without `as const` the values are inferred as `string` and not as literal words, which is what
 * lets another language fill the same keys with other text.
 */
export type Texts = typeof en;

/**
 * The annotation makes a missing or surplus key a compile error, at the nested levels too. Keys
 * such as `wrongLogIn` and the email addresses are lookup values and stay untranslated.
 */
const pt: Texts = {
  logInTitle: 'Que bom ver você',
  logInHint: 'Escolha um criador já pronto ou use a sua conta.',
  signUpTitle: 'Entre para a Corvessa',
  signUpHint: 'Um link para tudo o que você faz.',
  or: 'ou com seu email',
  email: 'Email',
  username: 'Nome de usuário',
  usernameHint: 'Letras, números, pontos e sublinhados',
  password: 'Senha',
  passwordHint: 'Pelo menos 8 caracteres',
  logIn: 'Entrar',
  signUp: 'Criar conta',
  toSignUp: 'Ainda não tem conta?',
  toSignUpLink: 'Criar conta',
  toLogIn: 'Já tem uma conta?',
  toLogInLink: 'Entrar',
  local: 'Serviço local: estas pessoas são inventadas, e nada sai desta máquina.',
  stories: {
    'maya@example.com': 'Ceramista com página completa e loja',
    'theo@example.com': 'Músico com várias contas',
    'ines@example.com': 'Acabou de começar, email não verificado',
    'lena@example.com': 'Cuida de sete páginas, entrou com o Google',
  },
  asNewcomer: 'ou como alguém que acabou de criar a conta',
  newcomers: {
    email: { name: 'Por email', hint: 'O caminho comum para começar' },
    phone: { name: 'Por telefone', hint: 'Sem endereço de email' },
    nothing: { name: 'Interrompido', hint: 'Sem email nem nome de usuário: o app sai da conta' },
  },
  problems: {
    wrongLogIn: 'Este email e esta senha não correspondem a nenhuma conta.',
    badEmail: 'Digite um endereço de email completo.',
    emailTaken: 'Já existe uma conta com este email. Entre com ela.',
    badUsername: 'Use de 3 a 30 letras, números, pontos ou sublinhados.',
    usernameTaken: 'Este nome de usuário já está em uso.',
    shortPassword: 'Escolha pelo menos 8 caracteres.',
  },
};

/**
 * A further language needs an object of type `Texts` and an entry here.
 */
export const texts = { en, pt };
