/*
 * Draws a QR layout as a single SVG path on a white card, with the logo disc over its middle if
 * the layout asks for one.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '@/i18n/useTranslation';
import { Colors } from '@/theme/Colors';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { LogoDisc } from '../parts/LogoDisc';
import { QR, type QrLayout } from './qrLayout';

/** Black on white in both colour schemes: many scanners can't read an inverted code. */
export function QRCodeComponent({ layout: { moduleSize, runs, hasLogo } }: { layout: QrLayout }) {
  const { t } = useTranslation();
  // One unit is one module. A run of 3 at row 2, column 5 becomes `M5 2h3v1h-3z`, a bar one module
  // high.
  const path = runs.map(({ row, column, length }) => `M${column} ${row}h${length}v1h${-length}z`).join('');
  // Converted from points to modules, the unit of the path. The negative start leaves the quiet
  // zone free to the left of and above the code.
  const viewBox = [-QR.quietZone, -QR.quietZone, QR.size, QR.size].map((points) => points / moduleSize).join(' ');
  return (
    <View accessible role="img" aria-label={t('QRCode:title')} style={styles.card}>
      <Svg width={QR.size} height={QR.size} viewBox={viewBox}>
        <Path d={path} fill={Colors.Black} />
      </Svg>
      {hasLogo && (
        <View testID="qr-code-logo" style={styles.logo}>
          <LogoDisc size={QR.discSize} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    padding: Spacing.L,
    borderWidth: 1,
    borderColor: Colors.Grey,
    borderRadius: BorderRadiuses.LG,
    backgroundColor: Colors.White,
  },
  logo: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
