-- Whoever has bought all there is in all rooms comes to 1.6 MB. What fitted before still does: no row has to be looked at.
ALTER TABLE players
  DROP CONSTRAINT record_fits,
  ADD CONSTRAINT record_fits CHECK (pg_column_size(record) <= 2097152) NOT VALID;
