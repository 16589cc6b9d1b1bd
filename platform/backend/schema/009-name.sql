-- By this name phones notice that the database with their games was lost. The server's own number won't do: servers of a
-- hosting platform may share one.
CREATE TABLE database_name AS SELECT gen_random_uuid() AS name;
