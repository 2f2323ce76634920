export const SocialIcons = () => null;
