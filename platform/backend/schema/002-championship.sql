-- What a player has done in the championship in which he takes part. Only older backends use `last_score`.
CREATE TABLE championship_entries (
  player text PRIMARY KEY,
  period integer NOT NULL,
  name text NOT NULL,
  score integer NOT NULL DEFAULT 0,
  qualified boolean NOT NULL DEFAULT false,
  last_score integer NOT NULL DEFAULT 0
);
