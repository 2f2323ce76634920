/*
 * Shows the message components in Storybook with sample texts, one story for each situation.
 * Stories fill the screen by default, and those for smaller parts ask for padding instead. No
 * press handlers are passed, so the buttons do nothing except in the crash story, where the
 * boundary supplies its own.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { ComingSoon } from './ComingSoon';
import { CongratulationsMessage } from './CongratulationsMessage';
import { CountdownTimer } from './CountdownTimer';
import { ErrorBoundary } from './ErrorBoundary';
import { FullScreenError } from './FullScreenError';
import { InlineError } from './InlineError';

const meta: Meta = { title: 'Messages', parameters: { layout: 'fullscreen' } };
export default meta;

export const Failed: StoryObj = {
  render: () => (
    <FullScreenError
      title="We couldn't load your links"
      subTitle="Check your connection and try again."
      buttonText="Try again"
      containerStyle={{ paddingHorizontal: 24 }}
    />
  ),
};

export const FailedInline: StoryObj = {
  render: () => <InlineError title="Oops! Something went wrong" buttonText="Try again" />,
  parameters: { layout: 'padded' },
};

/**
 * The return type `never` is assignable to a React node, so this passes as a component. It throws
 * on each render, so pressing the restart button in the story below brings the error screen back.
 */
function BrokenScreen(): never {
  throw new Error('A screen that fails to render');
}

export const Crashed: StoryObj = {
  render: () => (
    <ErrorBoundary>
      <BrokenScreen />
    </ErrorBoundary>
  ),
};

export const NotInTheApp: StoryObj = { render: () => <ComingSoon />, parameters: { layout: 'padded' } };

export const Congratulations: StoryObj = {
  render: () => (
    <CongratulationsMessage
      title="You're live!"
      subtitle="Share your page and watch the first visitors come in."
      callToActionButtonTitle="Continue"
    />
  ),
};

const day = 86_400_000;

function Countdowns() {
  // Passing `Date.now` uncalled makes it run for the first render only, so the end times stay
  // fixed when the story re-renders. The first timer starts at 01, 02, 03 and 50, as 1.086 days
  // are 1 day, 2 hours, 3 minutes and 50.4 seconds. The others show a day count of three digits
  // and an end that has passed, which is all zeros.
  const [now] = useState(Date.now);
  return (
    <View style={{ gap: 16 }}>
      <CountdownTimer endTime={now + 1.086 * day} />
      <CountdownTimer endTime={now + 123 * day} />
      <CountdownTimer endTime={now - day} />
    </View>
  );
}

export const Countdown: StoryObj = { render: () => <Countdowns />, parameters: { layout: 'padded' } };
