using TransformaAguaEmVinho;

namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>Lets Jesus walk from friend to friend, and the child spell who each one is.</summary>
sealed class GameManagerEigthNine(JesusBehaviour jesus, SceneObject foundPanel, SceneObject tip) : SpellingManager
{
    const float Rest = 0.3f;

    /// <summary>The boxes of the first name show what they wait for at once, those of the next two within so many seconds.</summary>
    const float LettersWithin = 3.5f;

    /// <summary>The boxes of later names are empty, but for who got stuck.</summary>
    const int EasyNames = 3;

    /// <summary>The row of a name, and how large its stones can be.</summary>
    const float Widest = 960, Largest = 1.18f;

    /// <summary>Of the panel with the letters.</summary>
    const int InFront = 955;

    readonly Template stars = Bursts.Stars();

    DiscipuloBehaviour? m_currentDiscipulo;

    public int m_discipulosFound { get; private set; }

    /// <summary>What the friend tells of himself who is being spelled.</summary>
    public GamePieceTip? Now => m_currentDiscipulo?.m_discipuloPiece;

    /// <summary>He tells something of himself.</summary>
    public void OnTipClick() => Explain(TipController.SCENE_NAME);

    public void OnDiscipuloFound(DiscipuloBehaviour friend)
    {
        m_currentDiscipulo = friend;
        m_discipulosFound++;
        jesus.StopMovment();
        friend.Ask();
        Object.Later(Rest, () => InstantiteCorrectPieces(friend));
    }

    protected override void OnFirstFrame()
    {
        GameState = GameStates.Wait;
        PagesOverGame.Show(GameTutorialController.SceneName, () => GameState = GameStates.Initial);
    }

    /// <summary>Who has been spelled joins the row, and everybody walks on.</summary>
    protected override void Initial()
    {
        GameState = GameStates.Wait;
        jesus.ResetJesusPosY();
        if (m_currentDiscipulo is not null) jesus.AddDiscipulo(m_currentDiscipulo);
        m_currentDiscipulo = null;
        ClearPanel();
        Object.Later(Rest, () =>
        {
            if (m_discipulosFound == Disciples.All.Count) GameState = GameStates.GameOverSuccess;
            else
            {
                jesus.DoMovment();
                GameState = GameStates.Running;
            }
        });
    }

    protected override void GameOverSucess()
    {
        GameState = GameStates.Wait;
        Object.Later(2.4f, () => AV_TransitionController.Instance.DoIn(() =>
        {
            if (Object.Alive()) Scenes.Load(EndScene.SCENE_NAME);
            AV_TransitionController.Instance.DoOut(null);
        }));
    }

    protected override void OnDropCorrectPiece(SceneObject letter)
    {
        stars.Copy(at: letter.WorldPosition).Order = InFront;
        m_currentDiscipulo!.Answer(isRight: true);
        base.OnDropCorrectPiece(letter);
    }

    protected override void HandleWinAnimation()
    {
        tip.Active = false;
        m_currentDiscipulo?.BeGlad();
    }

    void InstantiteCorrectPieces(DiscipuloBehaviour friend)
    {
        LetterRow word = NameOf(friend);
        SceneObject letters = word.Letters(at: (0, -284), height: 100 * Largest, most: Largest);
        friend.TalksWhile = () => word.IsSpeaking;
        foundPanel.Add(Bubble(word, him: friend.Object.WorldPosition.X - Camera.Position.X));
        foundPanel.Add(letters);
        tip.Active = true;
        Spell(word, letters);
        if (m_discipulosFound <= EasyNames) word.ShowWanted(Wanted, apart: m_discipulosFound == 1 ? 0 : LettersWithin / word.Boxes.Count);
        GoOn();
    }

    LetterRow NameOf(DiscipuloBehaviour friend) => new(Now!.Name.Now, at: (0, -22), width: Widest, most: Largest)
    {
        Tile = Pictures.Stone, IsJudged = true, Says = Now.Hello.Now,
        Drag = letter =>
        {
            Prepare(letter);
            letter.onRefused += () => friend.Answer(isRight: false);
        },
        OnDone = () => GameState = GameStates.Initial,
    };

    /// <summary>Who am I? It is over him, or as near as the screen's edge allows.</summary>
    SceneObject Bubble(LetterRow word, float him)
    {
        const float Height = 172, Edge = 514;
        float width = MathF.Max(330, MathF.Min(Widest, word.Boxes.Count * 94 * Largest) + 60);
        float x = Math.Clamp(him, width / 2 - Edge, Edge - width / 2);
        return new($"Bubble {m_discipulosFound}", at: (x, 250))
        {
            new PopIn(), new Prop(Pictures.Bubble(width, Height, him - x)),
            new SceneObject("Who", at: (0, 56)) { new Label(Texts.Get("who"), Ui.Reading(400)), new SpokenText(Texts.Get("who")) },
            word,
        };
    }

    void ClearPanel()
    {
        foreach (SceneObject old in foundPanel.Children.ToArray()) old.Destroy();
    }
}
