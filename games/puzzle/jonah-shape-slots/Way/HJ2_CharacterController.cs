namespace Kelmo.Games.JonasFormas;

/// <summary>Jonah on his way, leg by leg: on foot, or as a fish that turns its head where it swims.</summary>
/// <param name="view">None for the fish.</param>
sealed class HJ2_CharacterController(HJ2_LevelSettings level, FigureView? view) : Component
{
    const float Rest = 0.5f;

    public bool isWalking;

    public static HJ2_CharacterController instance => Scenes.Find<HJ2_CharacterController>()!;

    public void CanWalk(IReadOnlyList<SceneObject> arrows) => Run(Walk(arrows));

    protected override void OnCreated()
    {
        Object.Position = level.Corners[0];
        Object.Add(new SoundWhile(Sounds.Effect(view is null ? "bubbles" : "step"), () => isWalking) { Volume = 0.5f });
    }

    /// <param name="arrows">Each hops while he follows it.</param>
    IEnumerator<Wait> Walk(IReadOnlyList<SceneObject> arrows)
    {
        isWalking = true;
        yield return Wait.Seconds(Rest);
        for (int i = 0; i < level.NumberPiecesToComplete; i++)
        {
            arrows[i].PunchScale(new Vector2(0.25f), 0.5f);
            yield return Go(level.DirectionsPerPiece[i], level.Corners[i + 1], level.Seconds[i]);
        }
        view?.Do(Gesture.Cheer);
        yield return Wait.Seconds(Rest);
        isWalking = false;
        HJ2_UIController.instance.WinGame();
    }

    Tween Go(Way way, Vector2 corner, float seconds)
    {
        if (view is not null) return view.WalkAlong([corner], seconds);
        Object.Angle = way switch { Way.Up => 90, Way.Down => -90, _ => 0 };
        Object.Scale = new Vector2(way == Way.Left ? -1 : 1, 1);
        return Object.MoveTo(corner, seconds, Ease.Linear);
    }
}
