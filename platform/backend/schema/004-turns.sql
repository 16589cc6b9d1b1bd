-- Locked by whoever changes several tables, so that others wait for their turn instead of being interrupted.
CREATE TABLE turns ();

-- A record must fit into one request: it is loaded whole. What was stored before stays.
ALTER TABLE players ADD CONSTRAINT record_fits CHECK (pg_column_size(record) <= 1048576) NOT VALID;
