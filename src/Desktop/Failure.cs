using Gorvath.Engine;

namespace Gorvath.Desktop;

/// <summary>Why the game can't start, for a player. The texts stand here, since the files of the others may be what is missing.</summary>
internal static class Failure
{
    /// <summary>Null for a fault of the game itself.</summary>
    public static string? Explain(Exception e)
    {
        for (var cause = e; cause != null; cause = cause.InnerException)
        {
            if (cause is DllNotFoundException) return Missing(cause.Message.Split('\'') is [_, var name, ..] ? name : "?");
            if (cause is FileNotFoundException { FileName: { } file }) return Missing(file);
        }
        return null;
    }

    public const string IsRunning =
        "Gorvath is running already, but its window does not come to the front. Look for it among the open windows. " +
        "If it is not there, end the program, then start it again.\n\n" +
        "Gorvath 已在运行，但它的窗口没有显示到最前面。请在已打开的窗口中找一找；如果没有，请先结束程序，再重新启动。";

    public static string NoHome(string folder) =>
        $"Gorvath can't write to {folder}, and that is where it keeps what you win. Allow it, make room there, or name another folder in GORVATH_HOME.\n\n" +
        $"Gorvath 无法写入 {folder}，而存档就放在那里。请允许写入、腾出空间，或用 GORVATH_HOME 指定另一个文件夹。";

    private static string Missing(string what) =>
        $"Files of the game are missing or damaged: {what}. Install it again, and leave its files together; your saves stay as they are.\n\n" +
        $"游戏文件缺失或损坏：{what}。请重新安装，不要把文件分开；你的存档不会受影响。";
}
