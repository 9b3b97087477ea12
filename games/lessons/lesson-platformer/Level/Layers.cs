namespace Kelmo.Games.LessonPlatformer;

/// <summary>Who touches whom.</summary>
static class Layers
{
    public const int Ground = LevelGround.Layer, Still = 9, Player = 10, Helper = 11, Water = 12;
}
