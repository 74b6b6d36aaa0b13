/** The state of a target task. */
export enum TaskState {
  UnLock = 0,
  UnComplete = 1,
  /** Complete, reward not taken. */
  ComleteUnReceive = 2,
  Received = 3,
}

/** While this target task is guided, the role neither walks nor fights by itself. */
export const FirstTaskId = 1;
