namespace Kelmo.Games.Biblia.Events;

/// <summary>Every slot holds its sticker.</summary>
public sealed record LevelComplete;

/// <summary>The victory has been seen.</summary>
public sealed record LoadNextLevel;
