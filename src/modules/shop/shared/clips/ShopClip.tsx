import { View } from 'react-native';
import { ShopIllustration } from '../illustrations/ShopIllustration';

const clips = {
  addProducts: 'fullOnboarding',
  organizeProducts: 'mediumOnboarding',
  addPosts: 'shoppablePost',
  skipSetupProcess: 'fullOnboarding',
} as const;

type Props = {
  name: keyof typeof clips;
  /** Plays from the next clip's last picture back to this one's. */
  backwards?: boolean;
};

/** A short animation about the shop that plays once and fills the width. */
export function ShopClip({ name }: Props) {
  return (
    <View style={{ width: '100%', aspectRatio: 0.8 }}>
      <ShopIllustration name={clips[name]} />
    </View>
  );
}
