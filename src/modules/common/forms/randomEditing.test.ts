/*
 * Each seed is turned into ten random steps: typing, leaving fields, network faults, changes from
 * the web and closing the screen. The steps are replayed on the rendered form against the test
 * service, whose records are read and written directly, past the network. A wrapped `fetch` adds
 * two faults of its own: refusing one text and losing the answer to a change. After the steps the
 * network recovers, and the shown values, the service's records and the toasts are compared. The
 * first seed with findings is replayed with fewer steps until a short recipe remains. Fake timers
 * must be installed before a run starts, as its waits advance them.
 */
import { act, renderHook } from '@testing-library/react-native';
import { openScreens, useEditedFields } from '@test/editedFields';
import { reconnect } from '@test/reconnect';
import { startSignedIn } from '@test/renderSignedIn';
import { returnToApp } from '@test/returnToApp';
import { linkBookOf } from '../../../../service/areas/links/books';
import { valueAt } from './values';

/**
 * Edits at random while requests fail. Then the service must hold the newest text, or the creator must know that it doesn't.
 * `EDITINGS=10000 SEED=151 npx jest randomEditing` tries others. A failure names its seed and the steps that it takes.
 */
const COUNT = Number(process.env.EDITINGS ?? 150);
/**
 * With the defaults the seeds 1 to 150 run; the command above goes on from there, with 151 to
 * 10150.
 */
const FIRST_SEED = Number(process.env.SEED ?? 1);

const user = 'maya@example.com';
const FROM_WEB = 'from the web';
/** The service refuses this text. */
const REFUSED = 'refused';
/**
 * Losses are counted by comparing toast titles with this exact text. If the translation changes
 * and this doesn't, a reported loss counts as unreported.
 */
const UNSAVED = 'Your changes haven’t been saved.';

const fields = ['name', 'message', 'label'] as const;
const texts = ['first', 'second', 'third', REFUSED];
/**
 * Repeats are weights. Of the 20 entries three are 'type', so a step types with a chance of 15%,
 * and goes online with 10%.
 */
const actions = [
  ['type', 'type', 'type', 'leave the field', 'leave the field', 'choose', 'move a row'],
  ['fail', 'lose an answer', 'hold an answer', 'answer', 'enter a tunnel', 'go offline', 'go online', 'go online'],
  ['wait', 'leave and return', 'change on the web', 'delete on the web', 'close'],
].flat();

type Field = (typeof fields)[number];
type Step = { action: string; field: Field; text: string };

/**
 * The same seed gives the same steps, which is what makes a failure repeatable. Changing the lists
 * above, their order or the order of the three draws gives every seed another meaning.
 */
function randomSteps(seed: number): Step[] {
  let state = seed;
  function pick<Item>(items: readonly Item[]): Item {
    // `Math.imul` keeps the low 32 bits but may turn negative; `>>> 0` makes the state unsigned,
    // so the fraction below stays under 1 and the index within the list. Seed 1 first gives
    // 1,015,568,748, a fraction of 0.236, and so action 4 of 20, 'leave the field'.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    const item = items[Math.floor((state / 2 ** 32) * items.length)];
    if (item === undefined) throw new Error('Nothing to pick from');
    return item;
  }
  return Array.from({ length: 10 }, () => ({ action: pick(actions), field: pick(fields), text: pick(texts) }));
}

/** Lets requests and timers of this time run. */
const pass = (milliseconds: number) =>
  act(async () => {
    // Time moves in quarters, with a turn of the real event loop after each. An answer that
    // arrives in one quarter can thus start a timer that a later quarter fires.
    for (let turn = 0; turn < 4; turn += 1) {
      await jest.advanceTimersByTimeAsync(milliseconds / 4);
      await new Promise((resolve) => setImmediate(resolve));
    }
  });

async function leaveAndReturn() {
  // Moves the clock a minute ahead without firing the timers in between, unlike `pass`.
  jest.setSystemTime(Date.now() + 60_000);
  await returnToApp(0);
}

/** A creator's name and contact form, as the service holds them. */
async function start() {
  const { service, toasts } = await startSignedIn();
  const { controls } = service;
  const person = controls.world.people.userByKey(user);
  const link = controls.linksOf({ user }).find(({ type }) => type === 'FORM');
  const account = person?.selectedAccount;
  if (!account || !link) throw new Error('Nothing to edit');
  const book = linkBookOf({ world: controls.world, account });
  // A short list keeps thousands of runs quick.
  for (const { id } of book.active.slice(1)) if (id !== link.id) book.remove(id, true);
  const rowsOf = ({ context }: typeof link) => (Array.isArray(context?.fields) ? context.fields : []);
  // Functions, so that the record is looked up at each use. The label is found by its row's name
  // and not by position, because 'move a row' changes the order.
  const places = {
    name: () => [person, 'realName'],
    message: () => [link.context, 'confirmationMessage'],
    label: () => [rowsOf(link).find((row) => valueAt(row, 'name') === 'message'), 'label'],
  } as const;
  const held = (field: Field) => {
    const [record, key] = places[field]();
    return valueAt(record, key);
  };
  const changeOnWeb = (field: Field) => {
    const [record, key] = places[field]();
    Reflect.set(Object(record), key, FROM_WEB);
  };
  const isDeleted = () => !book.active.includes(link);
  const deleteOnWeb = () => isDeleted() || book.remove(link.id, false);

  const { faults } = controls.world;
  // Taken before the replacement below, which would otherwise call itself.
  const { fetch } = globalThis;
  let isTunnelAhead = false;
  globalThis.fetch = async (input, init) => {
    const body = String(init?.body);
    // Looks for the text as a quoted JSON string anywhere in the request. The refusal is an
    // ordinary response with an error in it, not a failed connection.
    const isRefused = body.includes(`"${REFUSED}"`) && !isDeleted();
    if (isRefused) return Response.json({ data: null, errors: [{ message: 'Not this text' }] });
    // The service gets the request first, and so makes the change, before the error below hides
    // its answer. Queries pass and leave the tunnel ahead until a mutation comes.
    const response = await fetch(input, init);
    if (!isTunnelAhead || !body.includes('mutation')) return response;
    isTunnelAhead = false;
    controls.setNetwork({ condition: 'offline' });
    throw new TypeError('Network request failed');
  };
  const network = {
    /** The next change is made, but its answer is lost, and then the connection. */
    enterTunnel: () => void (isTunnelAhead = true),
    isGood: () => !isTunnelAhead && faults.planned.length === 0 && faults.condition === 'normal',
    // The faults go before the reconnection, so that what is sent again then meets a working
    // network.
    restore() {
      isTunnelAhead = false;
      controls.clearFaults();
      return reconnect();
    },
  };
  return { controls, network, toasts, linkId: link.id, held, changeOnWeb, deleteOnWeb, isDeleted };
}

/** Returns what went wrong. */
async function edit(steps: readonly Step[]): Promise<string[]> {
  const { controls, network, toasts, linkId, held, changeOnWeb, deleteOnWeb, isDeleted } = await start();
  const screens = openScreens(linkId);
  const { result, unmount } = await renderHook(useEditedFields, { wrapper: screens.wrapper });
  while (!result.current) await pass(50);

  // Holds the last text per field. Earlier ones may vanish without a word, as the creator replaced
  // them.
  const entered = new Map<Field, string>();
  const changedOnWeb = new Set<Field>();
  let typing: Field | undefined;
  let isOpen = true;
  let wasGoodDay = true;
  let toastsAtClose = 0;
  const input = (field: Field) => result.current.inputs[field];
  const told = () => toasts.filter(({ title }) => title === UNSAVED).length;

  async function leaveField() {
    const field = typing;
    typing = undefined;
    if (field) await act(() => input(field).onBlur());
  }

  async function close() {
    // Noted before the screen closes, since closing may start the last saves and bring their
    // toasts. The field in use gets no blur, so its text depends on the save at unmount.
    wasGoodDay = network.isGood();
    toastsAtClose = toasts.length;
    isOpen = false;
    await act(screens.close);
  }

  async function run({ action, field, text }: Step) {
    const operation = '*';
    if (action === 'fail') controls.refuse({ operation, status: 503 });
    if (action === 'lose an answer') controls.loseResponse({ operation });
    if (action === 'enter a tunnel') network.enterTunnel();
    if (action === 'hold an answer') controls.hold({ operation });
    if (action === 'answer') controls.release();
    if (action === 'go offline') controls.setNetwork({ condition: 'offline' });
    if (action === 'go online') {
      controls.setNetwork({ condition: 'normal' });
      await reconnect();
    }
    if (action === 'wait') await pass(2000);
    if (action === 'leave and return') await leaveAndReturn();
    if (action === 'change on the web') {
      changeOnWeb(field);
      changedOnWeb.add(field);
    }
    // After closing, the network and the web still change, but nobody edits. One bad moment is
    // enough to excuse a loss.
    if (!isOpen) {
      wasGoodDay &&= network.isGood();
      return;
    }
    if (action === 'delete on the web') deleteOnWeb();
    if (action === 'type') {
      if (typing !== field) await leaveField();
      typing = field;
      entered.set(field, text);
      // The creator sees the text from the web and types over it, so the typed one is the newer
      // again. This has to be read before `onChange` replaces the value.
      if (input(field).value === FROM_WEB) changedOnWeb.delete(field);
      await act(() => input(field).onChange(text));
    }
    if (action === 'leave the field') await leaveField();
    if (action === 'choose') await act(() => result.current.choose());
    if (action === 'move a row') await act(() => result.current.moveRows());
    if (action === 'close') await close();
  }

  /** Once the network is good again, and the creator back. */
  async function calmDown() {
    await network.restore();
    await pass(2000);
    await leaveAndReturn();
    await pass(60_000);
  }

  for (const step of steps) {
    await run(step);
    await pass(50);
  }
  await calmDown();
  const findings: string[] = [];
  // The name belongs to the person and outlives the link; the other two fields go with it.
  const isGone = (field: Field) => isDeleted() && field !== 'name';
  // A screen that closed before can't know what happened on the web.
  const wasInformed = isOpen;
  if (isOpen) {
    for (const field of fields) {
      const { value, invalidMessage } = input(field);
      if (isGone(field)) continue;
      const isSettled = field !== typing && !invalidMessage;
      if (isSettled && value !== held(field)) findings.push(`${field} shows ${value}, not ${held(field)}`);
      if (invalidMessage && value !== REFUSED) findings.push(`${field} says of ${value}: ${invalidMessage}`);
    }
    await close();
    await calmDown();
  }
  await unmount();
  let isLost = false;
  for (const [field, text] of entered) {
    const isNewerOnWeb = changedOnWeb.has(field);
    if (isGone(field) || held(field) === text) continue;
    isLost = true;
    if (isNewerOnWeb && held(field) === FROM_WEB) continue;
    // A loss needs both a toast and one of these reasons. If 'first' was typed and closed on a
    // good network but isn't held, that is a finding even with a toast.
    const hasReason = text === REFUSED || isNewerOnWeb || !wasGoodDay;
    if (told() === 0 || !hasReason) findings.push(`${field} has lost ${text} to ${held(field)}`);
  }
  const has = (...causes: string[]) => steps.some(({ action }) => causes.includes(action));
  if (!isLost && wasInformed && !has('change on the web') && told() > 0) findings.push('told of a loss for nothing');
  const lastToasts = toasts.slice(toastsAtClose).filter(({ type }) => type === 'error');
  // These actions can fail without counting as a loss: `entered` holds typed texts only, and a
  // tunnel reports a failure for a change that was made.
  if (!isLost && !has('choose', 'move a row', 'delete on the web', 'enter a tunnel') && lastToasts.length > 0)
    findings.push(`false alarm: ${JSON.stringify(lastToasts)}`);
  return findings;
}

/** Describes the steps without which nothing goes wrong, and what does with them. */
async function shorten(steps: readonly Step[]): Promise<string[]> {
  // Leaves out one step at a time, and for good if the rest still fails. Steps are compared by
  // identity, so an equal twin stays. Ten steps take ten runs, and one more for the findings.
  let needed = steps;
  for (const step of steps) {
    const others = needed.filter((other) => other !== step);
    if ((await edit(others)).length > 0) needed = others;
  }
  return [...needed.map(({ action, field, text }) => `${action} (${field}, ${text})`), ...(await edit(needed))];
}

test('whatever happens to the requests, no text is lost without a word or replaced by an older one', async () => {
  // `pass` awaits a real `setImmediate`; a faked one would leave it waiting.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
  let failure: string[] = [];
  for (let seed = FIRST_SEED; seed < FIRST_SEED + COUNT && failure.length === 0; seed += 1) {
    const steps = randomSteps(seed);
    if ((await edit(steps)).length > 0) failure = [`SEED=${seed}`, ...(await shorten(steps))];
  }
  expect(failure).toEqual([]);
  jest.useRealTimers();
}, 3_600_000);
