namespace Kelmo.Games.EliasEliseu2;

/// <summary>Walks stone by stone, and goes where caves and stairs lead.</summary>
sealed class EE2_CharacterController(FigureView view) : Component
{
    const float SecondsEach = 0.1f, Carried = 1, Dark = 0.2f;

    readonly AudioClip slides = Sounds.Effect("whoosh"), climbs = Sounds.Effect("harp-up");

    public required Board Board { get; init; }

    /// <summary>Where it stands.</summary>
    public int tileIndex;

    /// <summary>Its feet can be heard.</summary>
    public bool isWalking;

    public static EE2_CharacterController instance => Scenes.Find<EE2_CharacterController>()!;

    /// <summary>Until it stands again, whatever carries it.</summary>
    public bool IsOnWay { get; private set; }

    public void CanWalk(int targetIndex) => Run(Walk(Board.Stop(tileIndex, targetIndex)));

    /// <summary>Something was wrong.</summary>
    public void BeStartled() => view.Do(Gesture.Oops);

    protected override void OnCreated() => Object.Add(new SoundWhile(Sounds.Effect("step"), () => isWalking) { Volume = 0.5f });

    IEnumerator<Wait> Walk(int stop)
    {
        IsOnWay = isWalking = true;
        yield return view.WalkAlong([.. Enumerable.Range(tileIndex + 1, stop - tileIndex).Select(i => Board.Tiles[i].At)], SecondsEach);
        tileIndex = stop;
        isWalking = false;
        if (stop == Board.Last)
        {
            view.Do(Gesture.Cheer);
            yield return Wait.Seconds(Carried);
            EE2_UIController.instance.PlayerWin();
            yield break;
        }
        tileIndex = Board.Lands(stop);
        EE2_LevelController.instance.tileIndex = tileIndex;          // the next sum is counted from here
        EE2_LevelController.instance.ResetValues();
        if (tileIndex < stop) yield return Run(Slide());
        else if (tileIndex > stop)
        {
            climbs.Play();
            isWalking = true;
            yield return Object.MoveTo(Board.Tiles[tileIndex].At, Carried, Ease.Linear);
        }
        IsOnWay = isWalking = false;
    }

    /// <summary>Into the mountain, and out of another cave.</summary>
    IEnumerator<Wait> Slide()
    {
        slides.Play();
        Object.FadeTo(0, Dark);
        Object.Later(Carried - Dark, () => Object.FadeTo(1, Dark));
        yield return Object.MoveTo(Board.Tiles[tileIndex].At, Carried, Ease.Linear);
    }
}
