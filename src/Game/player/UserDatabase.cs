/*
 * Ends the player's session by having DbManager close the database connection.
 */
namespace Gorvath;

public static class UserDatabase
{
    public static void Logout() => DbManager.CloseDBConnection();
}
