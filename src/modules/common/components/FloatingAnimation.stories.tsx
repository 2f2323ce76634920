/*
 * Shows three floating icons side by side with delays of 0, 500 and 1000 milliseconds, so that
 * they move out of step.
 */
import { View } from 'react-native';
import { BrandIcon } from '../icons/BrandIcon';
import { FloatingAnimation } from './FloatingAnimation';

export default { component: FloatingAnimation };

export const Staggered = {
  render: () => (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      {['instagram', 'threads', 'snapchat'].map((brand, index) => (
        <FloatingAnimation key={brand} delayValue={index * 500}>
          <BrandIcon brand={brand} size={40} />
        </FloatingAnimation>
      ))}
    </View>
  ),
};
