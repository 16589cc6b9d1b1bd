-- An entry was known by platform and player; now it is one for each player, and goes with his record.
DELETE FROM championship_entries WHERE split_part(player, ':', 2) NOT IN (SELECT id FROM players);
DELETE FROM championship_entries AS entry USING championship_entries AS better
WHERE split_part(entry.player, ':', 2) = split_part(better.player, ':', 2)
  AND (entry.period, entry.score, entry.player) < (better.period, better.score, better.player);
UPDATE championship_entries SET player = split_part(player, ':', 2);

ALTER TABLE championship_entries
  ADD FOREIGN KEY (player) REFERENCES players ON DELETE CASCADE,
  -- Milliseconds since 1970. Those who are here already may have come with the beginning.
  ADD entered_at double precision;
UPDATE championship_entries SET entered_at = period * 345600000.0;
ALTER TABLE championship_entries ALTER entered_at SET NOT NULL;
