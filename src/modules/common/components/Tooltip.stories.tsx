/*
 * A story that places two tooltips in a fixed-height box, one with its tip below the card and one
 * with it above.
 */
import { Text, View } from 'react-native';
import { Colors } from '@/theme/Colors';
import { FontFamily } from '@/theme/Fonts';
import { Tooltip } from './Tooltip';

const content = (backgroundColor: string, color: string) => (
  <View style={{ flex: 1, padding: 16, backgroundColor }}>
    <Text style={{ fontFamily: FontFamily.SemiBold, color, paddingRight: 24 }}>
      Your shop is open: add products here
    </Text>
  </View>
);

export default { component: Tooltip };

export const Directions = {
  // The tip is laid out under the card in both directions. An offset of -82 lifts the second one
  // by the card's 72 plus its own 10, onto the top edge, and -60 moves it 60 to the right.
  render: () => (
    <View style={{ height: 240 }}>
      <Tooltip width={240} height={72} right={16} top={8}>
        {content(Colors.Hydrangea, Colors.White)}
      </Tooltip>
      <Tooltip width={240} height={72} right={16} top={136} tipDirection="up" yOffset={-82} xOffset={-60}>
        {content(Colors.Lavender, Colors.Black)}
      </Tooltip>
    </View>
  ),
};
