/** What browsers tell one another through the sandbox. A member names `to`; the server puts the sender's `uid` in. */
export interface Signal {
  uid?: number;
  to?: number;
  /** The first message to a newcomer: whom to call. Only newcomers call, so two offers never cross. */
  connect?: number[];
  broadcasts?: boolean;
  gone?: boolean;
  description?: RTCSessionDescriptionInit;
  candidate?: RTCIceCandidateInit;
  streamId?: number;
  text?: string;
}
