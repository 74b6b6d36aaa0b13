/** Sent on `AttireService`. */
export const AttireServiceEvent = {
  FashionArmourShowEvent: 'AttireServiceEvent.FashionArmourShowEvent',
  FashionWeaponShowEvent: 'AttireServiceEvent.FashionWeaponShowEvent',
  TitleChangeNotifyEevent: 'AttireServiceEvent.TitleChangeNotifyEevent',
  TitleTaskChangeNoitfyEvent: 'AttireServiceEvent.TitleTaskChangeNoitfyEvent',
  AttireChangeEvent: 'AttireServiceEvent.AttireChangeEvent',
  BagFashionDecomposeEvent: 'AttireServiceEvent.BagFashionDecomposeEvent',
} as const;
