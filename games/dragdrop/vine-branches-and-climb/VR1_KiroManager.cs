/*
 * Runs the climb from its start to victory or defeat. OnFrame moves camera and Kiro up together
 * through See, marks the item in reach, and hands whatever has sunk too low to Miss. Cut and
 * Collect are called from outside and go through Handle, which asks Touched, so marking and
 * handling agree on the item. Hearts are lost only in LoseLife. The end comes through Lose or Win;
 * both call Stop, and from then on IsPlaying keeps frames and buttons from doing anything.
 */
namespace Kelmo.Games.Videira1;

/// <summary>The climb: it gets faster, and whatever Kiro reaches must be cut or picked. Every third thing that is left costs a heart.</summary>
public sealed class VR1_KiroManager : Component
{
    public const int Lives = 3, VineCount = 10;

    /// <summary>Seen from the middle of the screen: Kiro's hands, and where things are gone.</summary>
    public const float Hands = -0.75f, CatchLine = -3.4f;

    /// <summary>
    /// Half the height of the band around Hands: an item is in reach from 2.25 below the middle of
    /// the screen to 0.75 above it. Lower down it can no longer be handled, but it is missed only
    /// at CatchLine, 3.4 below.
    /// </summary>
    public const float Reach = 1.5f;

    /// <summary>The clock's length; the climb itself takes about 90.</summary>
    const float GameSeconds = 120;

    const float MinSpeed = 0.75f, MaxSpeed = 1.3f, FullSpeedAfter = 60, LastView = 98, TransitionSeconds = 2, SecondsAtTop = 2.5f;
    const int MissesForLife = 3;

    readonly AudioClip collect = Sounds.Effect("pick-up"), cut = Sounds.Effect("fits"), wrong = Sounds.Effect("boing"), over = Sounds.Effect("time-up"), victory = Sounds.Music("victory");

    public required HeartRow Hearts { get; init; }
    public required Timer Clock { get; init; }
    public required Tally Grapes { get; init; }
    public required Tally Branches { get; init; }
    public required SceneObject NoLives { get; init; }
    public required SceneObject NoTime { get; init; }
    public required SceneObject Kiro { get; init; }
    public required SceneObject Display { get; init; }
    public required SceneObject AtTop { get; init; }
    public required IReadOnlyList<VR1_Item> Items { get; init; }

    readonly FirstMove move;
    int misses;
    float climbed;

    public VR1_KiroManager() => move = new FirstMove(() => Touched is not null);

    public int Life { get; private set; } = Lives;

    /// <summary>Something was left, or handled in the wrong way.</summary>
    public bool HasErred { get; private set; }

    public bool IsPlaying { get; private set; }

    /// <summary>What Kiro can reach now.</summary>
    public VR1_Item? Touched => IsPlaying ? Items.FirstOrDefault(item => item.IsThere && MathF.Abs(item.Object.Y - Camera.Position.Y - Hands) < Reach) : null;

    public void Cut() => Handle(isGrape: false);

    public void Collect() => Handle(isGrape: true);

    protected override void OnCreated()
    {
        Object.Add(move);
        Clock.Runs = () => move.IsMade;
        Clock.Setup(null, () => Lose(NoTime));
        Clock.Reset(GameSeconds);
        Object.Later(1, () =>
        {
            IsPlaying = true;
            Kiro.Get<Animator>().SetBool("Climb", true);
        });
    }

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        bool waits = !move.IsMade && Touched is not null;             // at the first branch, until the child has tried a button
        if (!waits) climbed += Time.Delta;
        // Speed grows with the time climbed, not with the time waited: after 30 seconds it is 0.75
        // + 0.55 * 0.5 = 1.025, and from 60 on it stays at 1.3.
        if (!waits) See(Camera.Position.Y + (MinSpeed + (MaxSpeed - MinSpeed) * MathF.Min(1, climbed / FullSpeedAfter)) * Time.Delta);
        Kiro.Get<Animator>().SetBool("Climb", !waits);
        VR1_Item? touched = Touched;
        foreach (VR1_Item item in Items)
        {
            item.IsNear = item == touched;
            if (item.IsThere && item.Object.Y < Camera.Position.Y + CatchLine) Miss(item);
        }
        // Asked again, because a Miss in the loop may have taken the last heart; a lost climb must
        // not be won in the same frame.
        if (IsPlaying && Camera.Position.Y >= LastView) Win();
    }

    void Handle(bool isGrape)
    {
        if (Touched is not VR1_Item item) return;
        if (item.IsGrape != isGrape)
        {
            item.Refuse();
            LoseLife();
        }
        else if (isGrape)
        {
            collect.Play();
            Grapes.Count++;
            item.FlyTo(() => Camera.ToWorld(Grapes.WorldPosition));
        }
        else
        {
            cut.Play();
            Branches.Count++;
            item.Fall();
        }
    }

    /// <summary>
    /// The loop in OnFrame comes here for as long as IsThere holds, so Spoil has to end that, or
    /// one item would count in every frame.
    /// </summary>
    void Miss(VR1_Item item)
    {
        item.Spoil();
        HasErred = true;
        if (++misses < MissesForLife) return;
        misses = 0;
        LoseLife();
    }

    void LoseLife()
    {
        HasErred = true;
        wrong.Play();
        Hearts.Show(--Life);
        if (Life <= 0) Lose(NoLives);
    }

    /// <summary>The climb ends here, also when only the time is up.</summary>
    void Lose(SceneObject panel)
    {
        // Clock and hearts can both end the climb; whichever comes second finds IsPlaying false
        // and brings no second panel.
        if (!IsPlaying) return;
        Stop();
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        over.Play();
        Object.Later(0.8f, () => panel.Active = true);
    }

    void Win()
    {
        Stop();
        AudioController.Instance.Play(victory, AudioController.SoundType.Music);
        Kiro.Active = Display.Active = false;
        AtTop.Active = true;
        // The last frame may have carried the camera a little past 98; this settles it there
        // within 2 seconds, before the congratulations come at 2.5.
        Object.Change(Camera.Position.Y, LastView, TransitionSeconds, See);
        Object.Later(SecondsAtTop, () => CongratulationsController.Show("GameSelection"));
    }

    void Stop()
    {
        IsPlaying = false;
        Clock.Stopped = true;
        Kiro.Get<Animator>().SetBool("Climb", false);
        foreach (VR1_Item item in Items) item.IsNear = false;
    }

    void See(float y)
    {
        // Kiro goes first: his step is measured from the camera's old height, and would be zero
        // once that is overwritten.
        Kiro.Y += y - Camera.Position.Y;
        Camera.Position = new Vector2(0, y);
    }
}
