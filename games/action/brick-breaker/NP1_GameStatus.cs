namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>Counts the cargo that is still on board, and the hearts. In the porthole the sea sinks with each crate.</summary>
public sealed class NP1_GameStatus : Component
{
    const float HeartGoes = 0.5f, Rest = 1;

    static readonly Template spark = Bursts.Stars(), splash = Bursts.Water();

    /// <summary>All its children are cargo.</summary>
    public required SceneObject pieceParent;

    /// <summary>The sea in the porthole, and where it ends.</summary>
    public required SceneObject imageBar;

    public required float endPoint;

    public required HeartRow lifeDisplay;

    public required FallingSun Sun { get; init; }

    public required NP1_Ball ball;

    public required AudioClip hitSound, loseSound, splashSound;

    float amount, level;
    int countToWin, currentCount;

    public int lives = 3;

    public static NP1_GameStatus instance => Scenes.Find<NP1_GameStatus>()!;

    public FirstMove Move { get; } = new(() => Game.isPlaying);

    /// <summary>Won or lost: nobody runs any more.</summary>
    public bool IsOver => lives <= 0 || currentCount >= countToWin;

    static NP1_GameManager Game => NP1_GameManager.instance;

    /// <summary>It flies overboard.</summary>
    public void MakePoint(SceneObject piece)
    {
        spark.Copy(Object, at: piece.WorldPosition);
        Sun.FallIn(piece);
        Cargo.ThrowOverboard(piece);
        ball.HasHit();
        level += amount;
        imageBar.SlideTo(new Vector2(0, level), 0.3f, Ease.Linear);
        hitSound.Play();
        if (++currentCount == countToWin) NP1_UIController.instance.Win();
    }

    /// <summary>Half a second for the heart, and one to take breath.</summary>
    public void LoseLife()
    {
        lifeDisplay.Show(lives - 1);
        Object.Later(HeartGoes, () =>
        {
            lives--;
            loseSound.Play();
            if (lives <= 0) NP1_UIController.instance.Defeat();
            else Object.Later(Rest, Throw);
        });
    }

    /// <summary>The next cheese waits for the child like the first one.</summary>
    void Throw() => (Move.IsMade, Game.isPlaying) = (false, true);

    public void Splash(Vector2 at)
    {
        splash.Copy(Object, at: new Vector2(at.X, Hold.Water));
        splashSound.Play();
    }

    protected override void OnCreated()
    {
        Object.Add(Move);
        countToWin = pieceParent.Children.Count;
        level = imageBar.Y;
        amount = (endPoint - level) / countToWin;
    }
}
