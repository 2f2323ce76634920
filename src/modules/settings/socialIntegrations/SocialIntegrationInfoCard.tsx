import type { StyleProp, ViewStyle } from 'react-native';
import type { SocialIntegrationStatus, SocialIntegrationType } from '@/api/generated/enumerations';

type Props = {
  integrationId: string;
  authType: SocialIntegrationType;
  displayName: string;
  socialIntegrationStatus?: SocialIntegrationStatus | null;
  style?: StyleProp<ViewStyle>;
};

export const SocialIntegrationInfoCard = (_props: Props) => null;
