import { encodeQR } from 'qr';

/** In points. The size includes the quiet zone, and the logo's size includes the gap around its disc. */
export const QR = { size: 200, quietZone: 5, logoSize: 70, discSize: 58 };

/** Adjacent dark modules in one row. */
type Run = { row: number; column: number; length: number };

export type QrLayout = {
  /** Modules per side, without the quiet zone. */
  moduleCount: number;
  /** In points. */
  moduleSize: number;
  runs: Run[];
  hasLogo: boolean;
};

/** What the screen and the saved picture both render. */
export function qrLayout(value: string, { hasLogo }: { hasLogo: boolean }): QrLayout {
  // The encoder insists on a border.
  const rows = encodeQR(value, 'raw', { ecc: 'high', border: 1 })
    .slice(1, -1)
    .map((row) => row.slice(1, -1));
  const moduleSize = (QR.size - 2 * QR.quietZone) / rows.length;
  const centre = (rows.length - 1) / 2;
  // These modules are left out whole, rather than cut by the logo. The error correction makes up for them.
  const isBehindLogo = (row: number, column: number) =>
    hasLogo && Math.hypot(row - centre, column - centre) * moduleSize < QR.logoSize / 2;

  const runs: Run[] = [];
  rows.forEach((modules, row) =>
    modules.forEach((isDark, column) => {
      if (!isDark || isBehindLogo(row, column)) return;
      const last = runs.at(-1);
      if (last?.row === row && last.column + last.length === column) last.length += 1;
      else runs.push({ row, column, length: 1 });
    }),
  );
  return { moduleCount: rows.length, moduleSize, runs, hasLogo };
}
