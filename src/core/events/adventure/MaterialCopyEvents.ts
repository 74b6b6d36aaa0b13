/** Sent on `MaterialCopyService`. */
export const MaterialCopyEvents = {
  MaterialCopyPassIdChange: 'MaterialCopyEvents.MaterialCopyPassIdChange',
} as const;
