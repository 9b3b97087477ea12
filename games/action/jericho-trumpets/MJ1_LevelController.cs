namespace Kelmo.Games.MurosDeJerico;

/// <summary>Lets the trumpets blow a sequence of notes, hears the child's, and judges whether they are the same.</summary>
public sealed class MJ1_LevelController : Component
{
    const int Shortest = 1, Longest = 5, ErrorsUntilShorter = 3;
    const float BeforeFirstNote = 3, FromNoteToNote = 2;

    /// <summary>It is heard to its end before the wall answers.</summary>
    const float LastNote = 0.8f;

    /// <summary>From do to si.</summary>
    public required List<Trumpet> SoundSceneItems;

    public required List<AudioClip> musicalNotesAudio;

    public required Label levelText;

    /// <summary>Shows what the trumpets have done to it: a picture for each level reached.</summary>
    public required Image wall;

    public required List<Picture> wallSprites;

    public required City city;

    public required NoteRow row;

    /// <summary>Shows what was wrong.</summary>
    public required Mistake mistake;

    public AudioClip? touchTrumpetSound, crackSound;

    public int musicalNotesQuantity = 3, levelIndex, errors;

    Echo echo = null!;

    public static MJ1_LevelController instance => Scenes.Find<MJ1_LevelController>()!;

    /// <summary>The sequence that was blown, and the one that was tapped: a digit for each note.</summary>
    public string notesPlayed => string.Concat(echo.Called);

    public string notesHit => string.Concat(echo.Answered);

    /// <summary>A tap counts now.</summary>
    public bool Listens => Ui.canPlay && echo.IsListening;

    static MJ1_UIController Ui => MJ1_UIController.instance;

    /// <summary>The trumpet that is right now.</summary>
    public Trumpet Next => SoundSceneItems[notesPlayed[notesHit.Length] - '0'];

    public int GetLevelIndex() => levelIndex;

    public void PlayTrumpets()
    {
        Led.Level = levelIndex;
        WriteLevel();
        row.Lay(musicalNotesQuantity);
        echo.Begin(musicalNotesQuantity, BeforeFirstNote);
    }

    public void HitDO() => Hit(0);

    public void HitRE() => Hit(1);

    public void HitMI() => Hit(2);

    public void HitFA() => Hit(3);

    public void HitSOL() => Hit(4);

    public void HitLA() => Hit(5);

    public void HitSI() => Hit(6);

    protected override void OnCreated()
    {
        echo = new Echo(SoundSceneItems.Count)
        {
            Every = FromNoteToNote,
            Call = note =>
            {
                Blow(note, stone: null);
                row.Add();
            },
            OnTurn = () =>
            {
                row.Lay(musicalNotesQuantity);
                Ui.YourTurn();
            },
            OnJudged = isRight => Object.Later(LastNote, () => verifyAnswer(isRight)),
        };
        Object.Add(echo);
        WriteLevel();
    }

    void Hit(int note)
    {
        if (!Listens || !echo.Takes(note)) return;
        touchTrumpetSound.Play(0.4f);
        row.Add(note, after: Blow(note, row.Next));
        echo.Answer(note);
    }

    float Blow(int note, Vector2? stone)
    {
        musicalNotesAudio[note].Play();
        city.Tremble(SoundSceneItems[note].X, strength: 5, seconds: 0.5f);
        return SoundSceneItems[note].Blow(stone);
    }

    void verifyAnswer(bool isRight)
    {
        if (isRight)
        {
            levelIndex++;
            if (levelIndex < wallSprites.Count) wall.Picture = wallSprites[levelIndex];
            city.Tremble(x: 0, strength: 14, seconds: 1);
            crackSound.Play();
            if (musicalNotesQuantity < Longest) musicalNotesQuantity++;
            Ui.CorrectAnswer();
            return;
        }
        mistake.Compare(notesPlayed, notesHit);
        Ui.WrongAsnwer();
        if (++errors < ErrorsUntilShorter) return;
        errors = 0;
        musicalNotesQuantity = Math.Max(musicalNotesQuantity - 1, Shortest);
    }

    /// <summary>The levels reached are coloured.</summary>
    void WriteLevel()
    {
        string Numbers(int from, int to) => string.Concat(Enumerable.Range(from, to - from + 1).Select(level => $" {level}"));
        levelText.Text = $"<color=#BA5700>{Texts.Get("level")}:{Numbers(1, levelIndex + 1)}</color>{Numbers(levelIndex + 2, SoundSceneItems.Count)}";
    }
}
