CREATE TABLE players (
  id text PRIMARY KEY,
  -- The game raises it with every save.
  counter bigint NOT NULL,
  -- Which change the record is at, and the sign-in that made it: whoever knows neither may not save.
  state integer NOT NULL DEFAULT 1,
  saved_by text NOT NULL,
  record jsonb NOT NULL,
  merged_into text REFERENCES players ON DELETE CASCADE,
  created_at timestamptz NOT NULL DEFAULT now()
);
CREATE INDEX ON players (merged_into) WHERE merged_into IS NOT NULL;

-- One account may lead to several records, until the player has chosen.
CREATE TABLE accounts (
  type text NOT NULL,
  user_id text NOT NULL,
  player text NOT NULL REFERENCES players ON DELETE CASCADE,
  PRIMARY KEY (type, user_id, player)
);
CREATE INDEX ON accounts (player);

-- They outlive the player's record: a transaction never pays two games that exist at the same time.
CREATE TABLE payments (
  transaction text PRIMARY KEY,
  player text NOT NULL,
  product text NOT NULL,
  amount double precision NOT NULL,
  currency text NOT NULL,
  -- Anything but "paid" is no longer handed over.
  state text NOT NULL DEFAULT 'paid'
);
CREATE INDEX ON payments (player);

-- Gifts and news for single players, written by those who support them.
CREATE TABLE messages (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  player text NOT NULL REFERENCES players ON DELETE CASCADE,
  message jsonb NOT NULL,
  created_at timestamptz NOT NULL DEFAULT now()
);
CREATE INDEX ON messages (player);
