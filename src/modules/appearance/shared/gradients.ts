/** The service offers one style for both directions of the gradient, and stores the direction in the style's place. */
export const isGradient = (style: string): boolean => style === 'colorup' || style === 'colordown';

export const gradients = {
  colorup: ['#E0E1E2', '#3D444B'],
  colordown: ['#3D444B', '#E0E1E2'],
} as const;
