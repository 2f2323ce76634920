type Props = { price: string; salePrice: string | null; currency: string };

export function ProductPrice(_props: Props) {
  return null;
}
