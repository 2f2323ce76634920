import { StyleSheet, View } from 'react-native';
import { CorvaMark } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { logoDisc } from './logoDiscStyle';

/** The product's logo on a disc, the same in both colour schemes. */
export const LogoDisc = ({ size }: { size: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <CorvaMark width={size * logoDisc.markScale} color={ThemedColors.iconOnBackground} />
  </View>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: logoDisc.color },
});
