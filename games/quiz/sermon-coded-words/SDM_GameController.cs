namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>Opens one word at a time, judges it when it is full, and lights its lamp. When all nine burn, the boat has found its way.</summary>
sealed class SDM_GameController(SDM_WordCode[] wordCodes, Town town, SceneObject desk) : Component
{
    /// <summary>The height of the clue, and of the buttons beside it.</summary>
    public const float CluesAt = -248;

    const float RowWidth = 610, Apart = 98, Largest = 1.24f;

    readonly AudioClip rightWord = Sounds.Effect("right"), wrongWord = Sounds.Effect("wrong"), victorySong = Sounds.Music("fanfare");

    readonly LitHouse house = new();

    ClueCard[] cards = [];
    int open = -1;
    bool isTold, isOver;

    public required SceneObject GameOverScreen { get; init; }

    /// <summary>The letters of the word that is open.</summary>
    public LetterRow? Row { get; private set; }

    /// <summary>The word that is open and still to be solved.</summary>
    public SDM_WordCode? Open => IsPlaying && open >= 0 && !wordCodes[open].Finished ? wordCodes[open] : null;

    /// <summary>The open word is full, and not right: its last letter has to be taken back.</summary>
    public bool IsWrong => Open is not null && Row!.IsFull;

    /// <summary>No clue lies there.</summary>
    public bool IsFree => open < 0;

    public int Mistakes { get; private set; }

    public bool IsPlaying => !isTold && !isOver;

    /// <summary>A house is open, also one that shines already, and nothing is told there.</summary>
    public bool CanLeave => IsPlaying && !IsFree;

    /// <summary>The first word is found: how it goes is known.</summary>
    public bool HasLit => wordCodes.Any(word => word.Finished);

    /// <summary>The number of the first lamp that is dark.</summary>
    public int Next => Array.FindIndex(wordCodes, word => !word.Finished) + 1;

    public IEnumerable<StreetLamp> DarkLamps => town.Lamps.Where(lamp => !lamp.IsLit);

    /// <summary>A tap on its lamp. Letters in other words that aren't solved are forgotten.</summary>
    public void OpenHint(int number)
    {
        if (!IsPlaying || number == open) return;
        Close();
        open = number;
        SDM_WordCode word = wordCodes[number];
        Row = new LetterRow(word.Clue.Sentence.Word, at: (0, LitHouse.WindowsAt), width: RowWidth, step: Apart, most: Largest)
        {
            TakesAll = true, IsJudged = true, Says = word.Clue.Sentence.Whole, OnDone = GoOn,
            Tile = letter => Pictures.Pane(letter, isLit: true), Box = Pictures.Box,
            Drag = letter =>
            {
                letter.canLeave = false;                              // only keys take it back
                letter.homeSeconds = 0.1f;
                letter.takenSound = null;
            },
        };
        (house.Active, house.Shines, town.HasLamps) = (true, word.Finished, false);
        desk.Add(Row);
        word.Lay(Row);
        if (!HasLit) Row.ShowWanted(letter => new Label($"{letter}", Pictures.Wanted), apart: 0);      // the first word is copied
        ShowFrame(word.Finished ? Pictures.RightBox : Pictures.Box);
        cards[number].Active = true;
    }

    /// <summary>After each letter that was typed or given by a hint.</summary>
    /// <returns>Whether the word was full, right or wrong.</returns>
    public bool CheckWord()
    {
        if (Open is not SDM_WordCode word || !Row!.IsFull) return false;
        if (!Row.IsRight)
        {
            Mistakes++;
            ShowFrame(Pictures.WrongBox);
            Row.ShakePosition(9, 0.4f);
            wrongWord.Play();
            return true;
        }
        isTold = true;
        word.Finish();
        ShowFrame(Pictures.RightBox);
        rightWord.Play(0.8f);
        house.Shines = true;
        cards[open].ShowWhole();
        if (IsSolved) SDM_Clock.Found?.PauseTimer();
        Row.Celebrate();
        return true;
    }

    /// <summary>Back to the hill, where another lamp can be chosen.</summary>
    public void Leave()
    {
        if (CanLeave) Close();
    }

    /// <summary>The red frame goes with the first letter that is taken back.</summary>
    public void HideFrame() => ShowFrame(Pictures.Box);

    public void EndGame()
    {
        if (isOver || IsSolved) return;
        isOver = true;
        GameOverScreen.Active = true;
    }

    protected override void OnCreated()
    {
        cards = [.. wordCodes.Select(word => new ClueCard(word.Clue))];
        desk.Add(house);
        desk.Add(new SceneObject("Clues", at: (0, CluesAt)) { cards });
    }

    bool IsSolved => wordCodes.All(word => word.Finished);

    void Close()
    {
        if (open >= 0) cards[open].Active = false;
        (house.Active, town.HasLamps) = (false, true);
        Row?.Destroy();
        (Row, open) = (null, -1);
    }

    void GoOn()
    {
        isTold = false;
        town.Lamps[open].IsLit = true;
        Close();
        CheckAll();
    }

    void CheckAll()
    {
        if (isOver || !IsSolved) return;
        isOver = true;
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        victorySong.Play();
        Scenes.Load("Victory");
    }

    void ShowFrame(Picture frame)
    {
        SDM_WordCode word = wordCodes[open];
        foreach (var (i, box) in Row!.Boxes.Index())
        {
            box.Object.Get<Image>().Picture = frame == Pictures.Box && word.Shared.Any(it => it.Own == i) ? Pictures.SharedBox : frame;
            if (box.IsFull) box.Held[0].Object.Get<Image>().Picture = Pictures.Pane(box.Held[0].Object.Name[0], isLit: frame != Pictures.WrongBox);
        }
    }
}
