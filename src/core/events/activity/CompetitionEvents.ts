/** Sent on `CompetitionService`. */
export const CompetitionEvents = {
  BuyCompetition: 'COmpetitionEvents.BuyCompetition',
  ClaimCompetition: 'CompetitionEvents.ClaimCompetition',
  ChangeCompetition: 'CompetitionEvents.ChangeCompetition',
  SerachCompetitonRank: 'CompetitionEvents.SerachCompetitonRank',
} as const;
