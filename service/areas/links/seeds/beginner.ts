/*
 * Builds the few links of a creator who has just begun, one of them still without a title.
 */
import type { LinkDetails } from '../link.ts';
import type { SeedTools } from './tools.ts';

/**
 * `active: false` on the last link is separate from `status`, the field by which `LinkBook` sorts
 * links into its lists.
 */
export const beginnerLinks = ({ picture }: SeedTools): LinkDetails[] => [
  {
    type: 'CLASSIC',
    title: 'Massa em vinte minutos',
    url: 'https://inescozinha.example.com/massa',
    modifiers: picture('pasta'),
  },
  { type: 'INSTAGRAM_PROFILE', title: 'O que comi hoje', url: 'https://www.instagram.com/inescozinha' },
  { type: 'CLASSIC', title: '', url: 'https://inescozinha.example.com/mercado', active: false },
];
