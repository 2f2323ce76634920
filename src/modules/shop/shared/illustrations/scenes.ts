/*
 * The table of the shop's pictures: it joins each drawing to the space it was drawn for and, where
 * there is one, its fixed background. A screen asks for a picture by its key here, as the offer
 * dialog does with `upgradeLinks`.
 */
import { Colors, FullySupportedColors } from '@/theme/Colors';
import { addCollection, addPost, addProduct } from './actions';
import { commissionBonus, noProducts } from './catalogue';
import type { Drawing } from './drawing';
import { amazonProducts, emptyCollection, importingProducts, shopReady } from './notices';
import { collectionIdea, fullOnboarding, mediumOnboarding } from './onboarding';
import { addProducts, claimShop, shareShop, shoppablePost, upgradeLinks } from './promotions';
import { collectionTutorial, postTutorial } from './tutorials';

/**
 * A drawing uses absolute coordinates, so its scene's size can't change alone.
 */
export type Scene = {
  /**
   * In the drawing's own units, not in points on the screen: the onboarding pictures centre their
   * circle on 160 because they are 320 wide.
   */
  width: number;
  height: number;
  /**
   * Called with a palette, and returns the elements without an `Svg` around them.
   */
  draw: Drawing;
  /** The colour that the picture stands on, if it is the same in both schemes. */
  panel?: string;
};

/**
 * `satisfies` checks each entry but keeps the exact keys, which a `Record<string, Scene>`
 * annotation would widen to any string.
 */
export const scenes = {
  collectionTutorial: { width: 360, height: 264, draw: collectionTutorial },
  postTutorial: { width: 360, height: 264, draw: postTutorial, panel: Colors.Sky },
  addPost: { width: 96, height: 96, draw: addPost },
  addCollection: { width: 96, height: 96, draw: addCollection },
  addProduct: { width: 96, height: 96, draw: addProduct },
  addProducts: { width: 200, height: 200, draw: addProducts },
  upgradeLinks: { width: 200, height: 200, draw: upgradeLinks, panel: Colors.Lavender },
  claimShop: { width: 140, height: 200, draw: claimShop },
  shareShop: { width: 100, height: 100, draw: shareShop, panel: Colors.Lavender },
  shoppablePost: { width: 160, height: 200, draw: shoppablePost, panel: Colors.Lavender },
  importingProducts: { width: 200, height: 200, draw: importingProducts },
  shopReady: { width: 260, height: 180, draw: shopReady },
  amazonProducts: { width: 200, height: 150, draw: amazonProducts },
  emptyCollection: { width: 80, height: 80, draw: emptyCollection },
  noProducts: { width: 200, height: 150, draw: noProducts },
  commissionBonus: { width: 78, height: 100, draw: commissionBonus, panel: FullySupportedColors.Flax },
  fullOnboarding: { width: 320, height: 400, draw: fullOnboarding, panel: Colors.Hydrangea },
  mediumOnboarding: { width: 320, height: 400, draw: mediumOnboarding, panel: Colors.Hydrangea },
  collectionIdea: { width: 36, height: 50, draw: collectionIdea },
} satisfies Record<string, Scene>;

/**
 * Follows the table, so a misspelt or removed name fails to compile where it is used.
 */
export type ShopSceneName = keyof typeof scenes;
