-- What a player has done in the championship in which he takes part, and how the one before has ended.
CREATE TABLE championship_entries (
  player text PRIMARY KEY,
  period integer NOT NULL,
  name text NOT NULL,
  score integer NOT NULL DEFAULT 0,
  qualified boolean NOT NULL DEFAULT false,
  last_score integer NOT NULL DEFAULT 0
);
