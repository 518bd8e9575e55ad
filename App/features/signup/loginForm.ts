/*
 * Holds the log-in form's empty values, its checks and the request made of it.
 */
import type { Translate } from 'App/base/translations/Translator';
import type { DeviceInfo } from 'App/services/records';
import { object, string } from 'yup';

export const EMPTY_LOGIN = { email: '', password: '' };

export type LoginForm = typeof EMPTY_LOGIN;

export const loginSchema = (t: Translate) =>
  object({
    email: string().trim().email(t('login_email_invalid')).required(t('login_email_empty')),
    password: string().trim().required(t('login_password_empty')),
  });

/**
 * Trims as the schema does when it judges. Spreading a null `device` adds nothing, so the key is
 * then absent.
 */
export const loginRequest = ({ email, password }: LoginForm, device: DeviceInfo | null) => ({
  email: email.trim(),
  password: password.trim(),
  ...(device && { device }),
});
