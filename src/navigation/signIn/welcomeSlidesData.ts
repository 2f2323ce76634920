import { Colors } from '@/theme/Colors';
import { ConnectScene } from './scenes/ConnectScene';
import { EarnScene } from './scenes/EarnScene';
import { GrowScene } from './scenes/GrowScene';

/** In display order. `duration` is the length of the slide's animation, in milliseconds. */
export const welcomeSlidesData = [
  {
    key: '1',
    title: 'signIn:titles.slideOne',
    Animation: ConnectScene,
    duration: 5267,
    buttonColor: Colors.White,
    backgroundColor: Colors.DarkBlue,
  },
  {
    key: '2',
    title: 'signIn:titles.slideTwo',
    Animation: GrowScene,
    duration: 5000,
    buttonColor: Colors.White,
    backgroundColor: Colors.Dahlia,
  },
  {
    key: '3',
    title: 'signIn:titles.slideThree',
    Animation: EarnScene,
    duration: 5000,
    buttonColor: Colors.White,
    backgroundColor: Colors.Forest,
  },
] as const;
