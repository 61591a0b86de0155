/** The signed-in shopper. */
export interface User {
  firstName: string;
  lastName: string;
  smsAllowed: boolean;
  emailAllowed: boolean;
  gender?: string;
  /** This shop tells neither. */
  birthDate?: string;
  landPhone?: string;
  phone?: string;
  pk: number;
  email: string;
  hashedEmail: string;
  attributes: Record<string, string | undefined>;
  dateJoined: string;
  lastLogin?: string;
  extraData: object;
}

/** What the social network's own sign-in ends with. */
export interface FacebookResult {
  token?: string;
  error?: unknown;
  errorMessage?: string;
  isCancelled?: boolean;
}

export interface GoogleResult {
  accessToken?: string;
  status?: unknown;
  error?: { message: string };
  isCancelled?: boolean;
  inProgress?: boolean;
  playServiceNotEnabled?: boolean;
}
