/** Sent on nodes, not on a service. */
export const CustomListEvents = {
  /** A toggle changed its state; the data is the toggle. */
  CustomSelectChange: 'CustomSelectChange',
  /** A list has rebuilt its items. */
  CustomListRefresh: 'CustomListRefresh',
} as const;

/** The room that a list is to make under an item. */
export interface DrawerSize {
  index: number;
  size: number;
}
