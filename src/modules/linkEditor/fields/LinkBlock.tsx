import { Text } from 'react-native';
import type { Link } from '@/modules/links/shared/Link';

export const LinkBlock = ({ link }: { link: Link }) => <Text>{link.title}</Text>;
