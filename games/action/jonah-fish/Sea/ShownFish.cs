namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>A hand follows the first right fish and taps it, once; before its nose goes the arrow of the sign. The next one the child finds out.</summary>
sealed class FirstFish(HJ1_StageManager stage) : Component
{
    const float Shows = 4, Nose = 68, Ahead = 16;

    readonly SceneObject way = new Prop(Pictures.LeftMark, name: "Way");
    HJ1_FishController? shown;

    protected override void OnFrame()
    {
        if (!stage.IsNew || shown is not null && !stage.IsWanted(shown)) Object.Destroy();
        if (shown.Alive()) way.WorldPosition = shown.Object.WorldPosition - new Vector2(Nose * MathF.Abs(shown.Look.Scale.X) + Ahead, 0);
        if (!stage.IsPlaying || shown is not null) return;
        shown = Scenes.FindAll<HJ1_FishController>().FirstOrDefault(fish => stage.IsWanted(fish) && fish.IsSeen);
        if (shown is not HJ1_FishController fish) return;
        Object.Add(way);
        Object.Add(new SceneObject("Hand") { new PointingHand(default(Vector2)) { Moving = () => [fish.Object.WorldPosition] } });
        Object.Later(Shows, Object.Destroy);
    }
}
