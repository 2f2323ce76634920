import { View } from 'react-native';
import { SwitchSizeValues } from '@/modules/common';
import { Switch } from '@/platform/Switch';
import { Colors } from '@/theme/Colors';

/** A switch that is on and can't be changed. A picture: it has neither a role nor a label. */
export function DisabledSwitchIcon({ size = 'normal' }: { size?: keyof typeof SwitchSizeValues }) {
  return (
    <View aria-hidden pointerEvents="none">
      <Switch
        value
        disabled
        trackColor={{ false: Colors.BgLightGrey, true: Colors.BgLightGrey }}
        thumbColor={Colors.LightGrey}
        style={{ transform: [{ scale: SwitchSizeValues[size] }], transformOrigin: 'right' }}
      />
    </View>
  );
}
