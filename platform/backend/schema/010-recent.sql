-- PostgreSQL always writes a value whole, but most of a record is furniture and prices, which rarely change. So most saves
-- only write `recent`. Its values replace older ones in `record`, but the shop's state is always in `record`.
ALTER TABLE players RENAME TO stored_players;
ALTER TABLE stored_players
  ADD recent jsonb NOT NULL DEFAULT '{}',
  -- Of the shop's state. Unknown after a change through the view.
  ADD shop_digest text,
  -- A backup may bring merged players before the one that they became part of, and the view inserts them one by one.
  ALTER CONSTRAINT players_merged_into_fkey DEFERRABLE INITIALLY DEFERRED;
CREATE FUNCTION whole_record(record jsonb, recent jsonb) RETURNS jsonb LANGUAGE sql IMMUTABLE AS $$
  SELECT CASE WHEN recent = '{}' THEN record ELSE record ||
    coalesce(jsonb_set(recent, '{params,shopState}', record #> '{params,shopState}'), recent) END $$;

-- Works like the table that older backends know.
CREATE VIEW players AS
  SELECT id, counter, state, saved_by, whole_record(record, recent) AS record, merged_into, created_at FROM stored_players;
ALTER VIEW players ALTER state SET DEFAULT 1;
ALTER VIEW players ALTER created_at SET DEFAULT now();
-- Backups are loaded without a search path.
CREATE FUNCTION write_player() RETURNS trigger LANGUAGE plpgsql SET search_path FROM CURRENT AS $$
BEGIN
  IF TG_OP = 'INSERT' THEN
    INSERT INTO stored_players SELECT NEW.*;
    RETURN NEW;
  END IF;
  UPDATE stored_players
  SET (id, counter, state, saved_by, record, merged_into, created_at) = ROW(NEW.*), recent = '{}', shop_digest = NULL
  WHERE id = OLD.id AND (state, merged_into) IS NOT DISTINCT FROM (OLD.state, OLD.merged_into);
  -- The game or the transaction tries again.
  IF NOT FOUND THEN RAISE serialization_failure USING MESSAGE = 'This player has just been changed; try again'; END IF;
  RETURN NEW;
END $$;
CREATE TRIGGER write INSTEAD OF INSERT OR UPDATE ON players FOR EACH ROW EXECUTE FUNCTION write_player();
