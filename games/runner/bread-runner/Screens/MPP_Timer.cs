/*
 * Leads from the two explanation pages into the run and then keeps the clock and hearts up to
 * date. OnClickFirstTutorial changes the pages, Segundo starts the run, and from then on a
 * SecondClock calls Tick. Minutes, seconds and lives are kept in the MPP_GameManager; this
 * component only moves the clock on and displays them.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>Clock, hearts, and the two pages after which the run begins.</summary>
public sealed class MPP_Timer : Component
{
    const float Fade = 0.4f, Unfold = 1;

    readonly AudioClip acabando = Sounds.Effect("bell"), acabou = Sounds.Effect("time-up");

    public required Label text;
    public required HeartRow vidasDisplay;
    public required MPP_KiroController kiro;

    /// <summary>Hidden until the run begins.</summary>
    public required SceneObject play;

    public required SceneObject Tutorial1, Tutorial2;

    static MPP_GameManager Game => MPP_GameManager.Instance;

    /// <summary>
    /// The second page appears only when the first has faded out, so the two are never seen over
    /// each other.
    /// </summary>
    public void OnClickFirstTutorial() => Tutorial1.FadeTo(0, Fade).Then(() =>
    {
        Tutorial1.Active = false;
        Tutorial2.Active = true;
        Tutorial2.Alpha = 0;
        Tutorial2.FadeTo(1, Fade);
        Open(Tutorial2);
    });

    public void Segundo()
    {
        Tutorial2.Active = false;
        kiro.Object.FadeTo(1, Fade);
        play.Active = true;
        Game.setVidas();
        Game.setGame(true);
        kiro.setMoving(true);
    }

    protected override void OnCreated()
    {
        Game.Begin();
        Write();
        // A second counts only while the game is on and the ground reports its move as made;
        // otherwise the clock stands still.
        Object.Add(new SecondClock(Tick) { Runs = () => Game.verifyGame() && kiro.Ground.Move.IsMade });
    }

    /// <summary>Kiro comes after the pages, which would cut off his head.</summary>
    protected override void OnFirstFrame()
    {
        kiro.Object.Alpha = 0;
        Open(Tutorial1);
    }

    /// <summary>
    /// Lives below zero are shown as none.
    /// </summary>
    protected override void OnFrame() => vidasDisplay.Show(Math.Max(0, Game.Vidas()));

    /// <summary>The paper unrolls.</summary>
    static void Open(SceneObject page)
    {
        // Starts as a thin strip at full width. OutBack goes a little beyond full height before it
        // settles.
        page.Scale = new Vector2(1, 0.01f);
        page.ScaleTo(Vector2.One, Unfold, Ease.OutBack);
    }

    void Tick()
    {
        Game.decreaseSeconds();
        // The carry has to come before the comparisons and Write, so that they see the finished
        // time. Each comparison fits a single second, so the bell sounds once at 0:10 and the
        // other sound once at 0:00.
        if (Game.seconds() < 0) Game.decreaseMinutes();
        if ((Game.minutes(), Game.seconds()) == (0, 10)) acabando.Play();
        if ((Game.minutes(), Game.seconds()) == (0, 0)) acabou.Play();
        Write();
    }

    void Write() => text.Text = ClockText.Short(Game.minutes() * 60 + Game.seconds());
}
