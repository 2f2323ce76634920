import { configure } from '@testing-library/react-native/pure';

// `findBy…` and `waitFor` give up after a second by default, which a screen can need on a busy machine.
configure({ asyncUtilTimeout: 5000 });
