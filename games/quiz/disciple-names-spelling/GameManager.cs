using TransformaAguaEmVinho;

namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>Calls one friend after the other to the rail and lets his name be spelled.</summary>
sealed class GameManager(Crew crew, SceneObject water) : BaseGameManager
{
    /// <summary>So many letters swim in the net, those of the name among them.</summary>
    const int Fish = 14;

    readonly Template splash = Bursts.Water();
    readonly AudioClip swimsOff = Sounds.Effect("bubbles"), flick = Sounds.Effect("splash");

    int m_called;
    bool isHelpOpen, isLetterAway, isDone = true;

    /// <summary>The name that is being spelled.</summary>
    public LetterRow? Word { get; private set; }

    /// <summary>All letters, also those that have found their box.</summary>
    public IReadOnlyList<SceneObject> Letters { get; private set; } = [];

    /// <summary>Letters that were let go where they don't belong.</summary>
    public int Mistakes { get; private set; }

    public bool IsPlaying => GameState == GameStates.Running;

    public void OnTutorialButtonClick()
    {
        if (isDone) return;                                           // the next friend comes
        isHelpOpen = true;
        GameState = GameStates.Wait;
        GameTutorialController.Show(() =>
        {
            isHelpOpen = false;
            GoOn();
        });
    }

    protected override void OnFirstFrame()
    {
        GameState = GameStates.Wait;
        GameTutorialController.Show(() => GameState = GameStates.Initial);
    }

    protected override void Initial()
    {
        GameState = GameStates.Wait;
        AV_TransitionController.Instance.DoIn(() =>
        {
            if (Object.Alive()) HandleRandomize();                    // else the game was left meanwhile
            AV_TransitionController.Instance.DoOut(GoOn);
        }, light: Denim);
    }

    void HandleRandomize()
    {
        if (m_called == Disciples.All.Count)
        {
            Scenes.Load("Victory");
            return;
        }
        GamePieceTip friend = Disciples.All[m_called++];
        crew.Call(friend);
        InstantiteCorrectPieces(friend.Name.Now);
        isDone = false;
    }

    void InstantiteCorrectPieces(string name)
    {
        foreach (SceneObject old in water.Children.ToArray()) old.Destroy();
        Word = new LetterRow(name, at: (0, 16), step: Pictures.FishStep)
        {
            Seen = 0.7f, Box = Pictures.Hollow, Tile = Pictures.Fish, IsJudged = true,
            OnDone = () => GameState = GameStates.Initial,
            Drag = letter =>
            {
                (letter.missIsWrong, letter.homeSeconds, letter.refusedSound) = (true, 0.65f, flick);
                letter.runs = () => IsPlaying && !Letters.Any(it => it != letter.Object && it.Get<DragPiece>().IsHeld);
                letter.onTaken = () => OnDropCorrectPiece(letter);
                letter.onRefused = OnDropWrongPiece;
                letter.onHome = () =>
                {
                    isLetterAway = false;
                    GoOn();
                };
            },
        };
        SceneObject net = Word.Letters(extra: Math.Abs(Fish - Word.Boxes.Count), at: (0, -176), width: 1000, height: 230, any: true);
        Letters = [.. net.Children];
        foreach (var (i, fish) in Letters.Index())
        {
            fish.Position = fish.Position * new Vector2(1.1f, 1) + new Vector2(0, i % 2 * 22 - 11);         // fish don't swim in rows
            fish.Add(new Sway(5, 1.7f));
        }
        water.Add(Word);
        water.Add(net);
    }

    void OnDropCorrectPiece(DragPiece letter)
    {
        splash.Copy(at: letter.Object.WorldPosition);
        if (!Word!.IsRight) return;
        isDone = true;
        GameState = GameStates.Wait;
        crew.Cheer();
        swimsOff.Play();
        foreach (SceneObject fish in Letters)
            if (fish.Get<DragPiece>().Place is null) SwimOff(fish);
            else fish.Add(new Sway(13, 0.35f));
        Word.Celebrate();
    }

    void OnDropWrongPiece()
    {
        Mistakes++;
        isLetterAway = true;
        GameState = GameStates.Wait;
    }

    /// <summary>What isn't needed any more would look forgotten.</summary>
    static void SwimOff(SceneObject fish)
    {
        fish.Deaf = true;
        fish.MoveTo(fish.WorldPosition + new Vector2(1400, -60), 1.8f, Ease.InQuad);
    }

    /// <summary>Nobody plays under the help, while a letter swims home, or when the next friend comes.</summary>
    void GoOn()
    {
        if (!isHelpOpen && !isLetterAway && !isDone) GameState = GameStates.Running;
    }
}
