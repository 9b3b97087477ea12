namespace Kelmo.Games.Videira2;

// What the parts of a game scene tell each other over its dispatcher.

/// <summary>The scene is there.</summary>
public sealed record OnGameBegin;

/// <summary>A board has opened and can be played.</summary>
public sealed record OnBeginLevel(V2_LevelGrid Grid);

/// <summary>A tube was laid, taken away or turned.</summary>
public sealed record OnGridUpdate;

/// <summary>The water has come past every bunch down to the tub.</summary>
public sealed record OnGridComplete;

/// <summary>The scene's last board is done.</summary>
public sealed record OnEndLevel;

public sealed record OnRotateTube;

/// <summary>This tube is the one to be turned now, or none.</summary>
public sealed record OnClickTube(V2_Tube? Tube);

public sealed record OnTubeAttached;

public sealed record OnTimerEnd;

/// <summary>The board begins anew.</summary>
public sealed record OnLevelRestart;
