const RUN = String.raw`[^()[\]<>\\.,;:@"\s]+`;
const NAME = String.raw`${RUN}(?:\.${RUN})*|"[^"]+"`;
const HOST = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,}`;
const EMAIL = new RegExp(`^(?:${NAME})@(?:${HOST})$`, 'i');

export const isEmail = (address: string) => EMAIL.test(address);

/** With its dial code: "+60123456789". */
export const isPhoneNumber = (number: string) => /^\+\d+$/.test(number);
