import Svg from 'react-native-svg';
import { Storefront } from '../shared/illustrations/Storefront';

/** A storefront illustration for a blue background. */
export const ShopPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100" aria-hidden>
    <Storefront />
  </Svg>
);
