import { Environment } from '@/core/settings/Environment';
import { i18nInstance } from '@/i18n/language';
import { isOutcomeUnknown } from '../graphql/saveChange';
import { HttpClient } from '../http/HttpClient';
import { stringField } from '../http/stringField';

type Verdict = {
  /** "fail", or anything else if the value is acceptable. */
  result: string;
  message: string;
  /** The check failed without an answer, such as offline, so it says nothing about the value. */
  isUnanswered?: boolean;
};

const TIMEOUT_MS = 30_000;

/** A check that can't be made counts as a refusal. */
const checkBy =
  (path: string, field: string) =>
  async (value: string): Promise<Verdict> => {
    try {
      const { data } = await HttpClient.request({
        method: 'POST',
        baseURL: Environment.PROFILE_ENDPOINT,
        url: `/validate/${path}`,
        data: { [field]: value },
        timeout: TIMEOUT_MS,
      });
      return { result: stringField(data, 'result') ?? '', message: stringField(data, 'message') ?? '' };
    } catch (error) {
      return { result: 'fail', message: i18nInstance.t('Global:checkError'), isUnanswered: isOutcomeUnknown(error) };
    }
  };

/** Ask the service whether it would accept a value. They never reject. */
export const ServerValidations = {
  email: checkBy('email', 'email'),
  username: checkBy('username', 'username'),
  password: checkBy('password', 'password'),
  phone: checkBy('phone', 'phoneNumber'),
  login_phone: checkBy('login/phone', 'phoneNumber'),
};
