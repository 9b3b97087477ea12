/*
 * Runs the game as a chain of coroutines over one shared pair of numbers, the level and how many
 * are still to be rescued. The first frame starts Sheep(), which ends by bringing up the HUD. From
 * then on each catch by KiroBehavior comes in through PlayerScored(), and the third one starts
 * BetweenLevels() or, in level 2, End(). BetweenLevels() starts Wolves() and runs on beside it by
 * its own clock. The black bars are only toggled, so the calls have to stay in pairs, one before a
 * cutscene and one after it.
 */
namespace Kelmo.Games.OBomSamaritano;

/// <summary>Brings the sheep, then the wolves, and counts who is safe.</summary>
public sealed class GameController : FoundSingleton<GameController>
{
    public const int InLevel = 3, All = 2 * InLevel;

    const float FadeStep = 0.01f, TextStays = 5, FastRiver = 2.5f;

    /// <summary>Where the river carries the three, and how fast.</summary>
    static readonly (float X, float Speed)[] places = [(6, 2), (0, 1.5f), (-6, 1)];

    /// <summary>Who has just lost has seen the sheep drift in: they are there already.</summary>
    static readonly PerRun<bool> again = new(false);

    readonly AudioClip m_rescued = Sounds.Effect("heart-won"), bleats = Sounds.Effect("sheep"), howls = Sounds.Effect("wolf");

    /// <summary>
    /// Change both together, since Saved is worked out from them: 3 left in level 2 gives 2 * 3 - 3
    /// = 3, the same as 0 left in level 1.
    /// </summary>
    public int m_charToRescue = InLevel, m_currentLevel = 1;

    /// <summary>Nobody sets out to drift any more.</summary>
    public bool m_pause;

    public string m_sceneGameOver = "GameOver";

    public required KiroBehavior m_kiroScript;

    public required Template m_sheepTemplate, m_purpleWolfTemplate, m_yellowWolfTemplate, m_redWolfTemplate;

    public required BlackBars m_blackBars;

    public required Wrap m_water;

    /// <summary>Fades in when the wolves are there, and is said.</summary>
    public required SceneObject m_screenText;

    public required SpokenText Voice { get; init; }

    /// <summary>The animals swim in it, between the waves.</summary>
    public required SceneObject River { get; init; }

    /// <summary>Of both levels together.</summary>
    public int Saved => m_currentLevel * InLevel - m_charToRescue;

    /// <summary>The next game is another try.</summary>
    public static void TryAgain()
    {
        Led.LosesAll();
        // Sheep() reads this once and clears it, so it shortens just the next start.
        again.Value = true;
    }

    public void SetPause(bool p_set) => m_pause = p_set;

    public bool GetPause() => m_pause;

    public int GetCharacters() => m_charToRescue;

    /// <summary>
    /// The false keeps him between 5 and 95 percent of the screen's width; Go() may walk him past
    /// that.
    /// </summary>
    public void KiroMove(int p_direction) => m_kiroScript.Move(p_direction, false);

    public void KiroShoot() => m_kiroScript.Shoot();

    public void PlayerScored()
    {
        m_charToRescue--;
        m_rescued.Play();
        // In level 1 the count stays at 0 until Wolves() sets it anew. KiroBehavior reads it
        // straight after this call and at 0 doesn't carry the guest ashore itself, as that walk
        // would end the one the cutscene gives him.
        if (m_charToRescue > 0) return;
        if (m_currentLevel == 1) CallCutscene();
        else CallGameEnd();
    }

    public void SpawnSheep() => Run(Sheep());

    public void SpawnWolves() => Run(Wolves());

    /// <summary>Plays what is seen between the levels.</summary>
    public void CallCutscene() => Run(BetweenLevels());

    public void CallGameEnd() => Run(End());

    public void CallBlackBars() => m_blackBars.Toggle();

    public void CallHUD() => Scenes.Add("HUD");

    public void DestroyHUD() => Scenes.Remove("HUD");

    public void TimeOver()
    {
        m_pause = true;
        Scenes.Load(m_sceneGameOver);
    }

    protected override void OnFirstFrame()
    {
        CallBlackBars();
        m_kiroScript.Object.Position = new Vector2(Steps.XAt(1.25f), 3);
        SpawnSheep();
    }

    IEnumerator<Wait> Sheep()
    {
        (m_charToRescue, m_currentLevel) = (InLevel, 1);
        Led.Level = 0;
        FloatBehavior[] sheep = [Put(m_sheepTemplate, -2.15f, 0), Put(m_sheepTemplate, -1.95f, 1), Put(m_sheepTemplate, -2.35f, 2)];
        sheep[1].Object.Scale *= new Vector2(-1, 1);
        HudScene.PaintAhead();
        // Another try skips some 12 seconds: 2 of waiting, 8 for the longest way and 2 more.
        if (again.Value)
            for (int i = 0; i < sheep.Length; i++) sheep[i].Object.X = places[i].X;
        else
        {
            yield return Run(CarryIn(sheep, bleats));
            yield return Wait.Seconds(2);
        }
        again.Value = false;
        yield return m_kiroScript.Go(0.75f);
        CallBlackBars();
        CallHUD();
    }

    IEnumerator<Wait> BetweenLevels()
    {
        DestroyHUD();
        yield return m_kiroScript.Go(1.25f);
        // Has to follow the walk: SetDown() chooses the bank by where he stands, here the right
        // one.
        m_kiroScript.SetDown();
        yield return Wait.Seconds(0.5f);
        CallBlackBars();
        yield return Wait.Seconds(1.5f);
        SpawnWolves();
        // Nothing here waits for Wolves(). Its swim takes about 10 seconds and the text stands for
        // 5, with the fades on top, so these 20 must grow if those do.
        yield return Wait.Seconds(20);
        yield return m_kiroScript.Go(0.75f);
        CallBlackBars();
        yield return Wait.Seconds(0.5f);
        CallHUD();
    }

    IEnumerator<Wait> Wolves()
    {
        (m_charToRescue, m_currentLevel) = (InLevel, 2);
        Led.Level = 1;
        FloatBehavior[] wolves = [Put(m_purpleWolfTemplate, -2.5f, 0), Put(m_yellowWolfTemplate, -2.5f, 1), Put(m_redWolfTemplate, -2.5f, 2)];
        foreach (FloatBehavior wolf in wolves) wolf.m_moveSpeed = 0;
        HudScene.PaintAhead();
        yield return Run(CarryIn(wolves, howls));
        Voice.Text = Texts.Get("wolves");
        for (m_screenText.Alpha = 0; m_screenText.Alpha < 1; m_screenText.Alpha += Steps.Of(FadeStep)) yield return Wait.Frame;
        m_screenText.Alpha = 1;
        yield return Wait.Seconds(TextStays);
        for (; m_screenText.Alpha > 0; m_screenText.Alpha = MathF.Max(0, m_screenText.Alpha - Steps.Of(FadeStep))) yield return Wait.Frame;
        for (; m_water.m_moveSpeed < FastRiver; m_water.m_moveSpeed += Steps.Of(FadeStep)) yield return Wait.Frame;
        // Their speed was 0 until now, when the river is fast; they get 1, 1.5 and 2.
        for (int i = 0; i < wolves.Length; i++) wolves[i].m_moveSpeed = 1 + i * 0.5f;
    }

    static IEnumerator<Wait> End()
    {
        yield return Wait.Seconds(3);
        Scenes.Load("GameEnd");
    }

    FloatBehavior Put(Template animal, float y, int place)
    {
        SceneObject it = animal.Copy(River, at: new Vector2(-10, y));
        it.Angle = Chance.Between(0f, 9f);
        FloatBehavior floats = it.Get<FloatBehavior>();
        // Places 6, 0 and -6 become 4.8, 0 and -4.8.
        floats.m_initialPos.X = places[place].X * 0.8f;               // so that the outer ones don't leave the screen
        return floats;
    }

    IEnumerator<Wait> CarryIn(FloatBehavior[] animals, AudioClip cry)
    {
        yield return Wait.Seconds(2);
        Routine[] ways = [.. animals.Select((it, i) => Run(Carry(it.Object, places[i].X, places[i].Speed, cry)))];
        // Waiting for one after the other ends with the slowest: from -10 the ways take 16 / 2 =
        // 8, 10 / 1.5 = 6.7 and 4 / 1 = 4 seconds.
        foreach (Routine way in ways) yield return way;
    }

    /// <summary>It calls for help on the way.</summary>
    static IEnumerator<Wait> Carry(SceneObject animal, float x, float speed, AudioClip cry)
    {
        // The cries come after 4, 3 and 2 seconds, so they don't start together and each animal is
        // still on its way.
        animal.Later(speed * 2, () => cry.Play(0.7f));
        for (; animal.X < x; animal.X += speed * Time.Delta) yield return Wait.Frame;
    }
}
