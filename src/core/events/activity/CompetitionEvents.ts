/** Sent on `CompetitionService`. */
export const CompetitionEvents = {
  ClaimCompetition: 'CompetitionEvents.ClaimCompetition',
  ChangeCompetition: 'CompetitionEvents.ChangeCompetition',
  SerachCompetitonRank: 'CompetitionEvents.SerachCompetitonRank',
} as const;
