-- What players and their neighbours have done for each other on a day.
CREATE TABLE neighbourly (
  player text NOT NULL REFERENCES players ON DELETE CASCADE,
  neighbour text NOT NULL,
  deed text NOT NULL,
  day integer NOT NULL,
  PRIMARY KEY (player, day, deed, neighbour)
);
