
namespace Kelmo.Games.ZOzizozOzAziradev1;

// What this game shares with other stories, under its own names.

public sealed class SM1_MenuController : MenuController
{
}

public sealed class SM1_AutoType : AutoType;

public sealed class SM1_Parallax : PlayerParallax;
