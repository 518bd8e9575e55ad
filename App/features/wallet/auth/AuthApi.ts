import { flag, maybe, type Of, record, type Shape, text } from 'App/base/shape';
import { local } from 'App/base/time';
import { decipher, encipher } from 'App/platform/cipher';
import { createClient } from 'App/platform/http';
import type { HttpClient, HttpResponse } from 'App/platform/http/types';
import { readAnswer, unread } from 'App/services/answer';
import { type DeviceInfo, User } from 'App/services/records';
import { AuthToken } from './authState';

const PATIENCE = 5000;

/** Where the account service is, and the passphrase of its enciphered bodies. */
export interface AccountService {
  address: string;
  passphrase: string;
}

export interface Credentials {
  clientId: string;
  clientSecret: string;
}

export const AuthResult = record({ token: AuthToken, user: User });
export type AuthResult = Of<typeof AuthResult>;

export interface SignUp {
  email: string;
  firstName: string;
  lastName: string;
  dob: string | Date;
  phoneCountryCode: string;
  phoneNumber: string;
  password: string;
  otp: string;
  hash: string;
  nationality: string;
  referralCode?: string;
  duitRef?: string;
  dealUUID?: string;
  utm?: object;
}

/** `status` is the answer's, or null when none came. */
export class AuthError extends Error {
  constructor(
    message: string,
    readonly status: number | null,
  ) {
    super(message);
  }
}

/** The body of an answer with this status. Undefined for any other success; everything else is thrown. */
async function read<T>(
  shape: Shape<T>,
  request: Promise<HttpResponse<unknown>>,
  status = 200,
): Promise<T | undefined> {
  const sent = await request;
  if (sent.ok && sent.status !== status) return undefined;
  const answer = readAnswer(shape, sent, 'the account service');
  if (answer.ok) return answer.data;
  throw new AuthError(answer.data?.message ?? answer.problem, answer.status);
}

const Success = record({ success: maybe(flag) });
const Enciphered = record({ data: text });

/** What is empty is not sent. */
const given = (fields: object) => Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

/** The requests of the account service. They throw what has failed, but for the two checks, which answer null. */
export class AuthApi {
  private readonly client: HttpClient;

  constructor(
    private readonly service: AccountService,
    private readonly credentials: Credentials,
  ) {
    this.client = createClient({ baseAddress: service.address, timeout: PATIENCE });
  }

  private post = (path: string, body: object) => this.client.post(path, { ...this.credentials, ...body });

  register = ({ referralCode, duitRef, dealUUID, utm, dob, ...person }: SignUp, device?: DeviceInfo) =>
    read(
      AuthResult,
      this.post('auth/register', {
        ...person,
        displayName: `${person.firstName} ${person.lastName}`,
        dob: local(dob).format('YYYY-MM-DD'),
        ...given({ referralCode, dealUUID, duitRef, utm, device }),
      }),
      201,
    );

  login = (email: string, password: string, device?: DeviceInfo) =>
    read(AuthResult, this.post('auth/login', { email, password, ...given({ device }) }));

  /** For the owner of the token, who may not be signed in yet. */
  getUser = ({ tokenType, accessToken }: AuthToken) => {
    const headers = { Authorization: `${tokenType} ${accessToken}` };
    const client = createClient({ baseAddress: this.service.address, timeout: PATIENCE, headers });
    return read(User, client.get('user'));
  };

  getOtp = async (phoneNumber: string) =>
    (await read(record({ hash: text }), this.post('otp', { phoneNumber })))?.hash;

  forgotPassword = async (phoneCountryCode: string, phoneNumber: string) =>
    (await read(Success, this.post('password/reset', { phoneCountryCode, phoneNumber })))?.success;

  forgotPasswordConfirm = async (token: string, uid: string, password: string) =>
    (await read(Success, this.post('password/reset/confirm', { token, uid, password })))?.success;

  loginOtp = (hash: string, otp: string) => read(AuthResult, this.post('otp/validate/auth', { hash, otp }));

  /** The service answers 400 for an address that nobody has. */
  emailExists = async (email: string): Promise<boolean | null> => {
    try {
      const answer = await read(unread, this.post('auth/validate-email', { email }));
      return answer === undefined ? null : true;
    } catch (error) {
      if (error instanceof AuthError && error.status === 400) return false;
      throw error;
    }
  };

  refreshToken = (refreshToken: string) =>
    read(AuthResult, this.post('auth/refresh-token', { refreshToken }));

  socialAuth = (payload: object, device?: DeviceInfo) =>
    read(AuthResult, this.post('auth/social-login', { ...payload, ...given({ device }) }));

  healthCheck = (payload: object) => this.check('auth/health-check', payload);
  authCheck = (payload: object) => this.check('auth/check', payload);

  /** Sends and reads records that only holders of the passphrase can read. */
  private async check(path: string, payload: object): Promise<object | null> {
    const { passphrase } = this.service;
    try {
      const data = await encipher(JSON.stringify({ ...this.credentials, ...payload }), passphrase);
      const answer = await read(Enciphered, this.client.post(path, { data }));
      return answer ? JSON.parse(await decipher(answer.data, passphrase)) : null;
    } catch {
      return null;
    }
  }
}
