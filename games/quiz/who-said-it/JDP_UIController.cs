namespace Kelmo.Games.QuemDisse;

/// <summary>Says a line, judges the tap, counts time, hearts and right answers, and ends the round.</summary>
public sealed class JDP_UIController : TimedHud
{
    const int CardEvery = 5, Hearts = 3, Windows = 3;

    /// <summary>From one window to the next.</summary>
    const float Apart = 410;

    /// <summary>So long no face answers at first: who taps the play button twice hasn't chosen whoever looks out behind it.</summary>
    const float FirstLook = 0.8f;

    /// <summary>After a mistake: so long until the bubble points to whoever it was, and so long he is looked at.</summary>
    const float Pointing = 0.8f, Looking = 1.2f;

    /// <summary>Whoever was right.</summary>
    const float Grows = 1.2f;

    /// <summary>The lines, and who said each.</summary>
    public required List<string> questions;
    public required List<int> questionsID;

    /// <summary>Where each line was said: by a shadow, and by whoever it was.</summary>
    public required List<(Picture Asked, Picture Known)> questionsSign;

    public required IReadOnlyList<Picture> charactersSprite, wrongAnswerSprite;
    public required IReadOnlyList<SceneObject> informationCards;
    public required SceneObject tutorial, gameplay, victoryBox, defeatLifeBox, defeatTimeBox, recordBox, scoreBox;
    public required Said questionText;

    /// <summary>Everybody, in the order of their numbers. Three of them lean out for each line.</summary>
    public required IReadOnlyList<SceneObject> faces;
    public required Label timer, scoreText, recordText;
    public required HeartRow lifeDisplay;
    public required Template shineObject;

    /// <summary>Whoever was right laughs, and a star goes to the counter.</summary>
    public required IReadOnlyList<Picture> gladSprite;
    public required StarFlight stars;

    public AudioClip? taken, skipNScore, informationSound, wrongAnswer, newQuestion, people, rightAnswer;

    readonly FirstOnly end = new();
    int listID, informationID, information, oldRecord, rightQuestions, numberOfQuestions;
    int lives = Hearts;
    bool canClick = true, isPlaying;
    SceneObject? charac;

    public JDP_UIController() => min = 3;

    public static JDP_UIController Instance => Scenes.Find<JDP_UIController>()!;

    /// <summary>Who said the line that is shown.</summary>
    public int Speaker => questionsID[listID];

    /// <summary>A face may be tapped now.</summary>
    public bool Waits => isPlaying && canClick;

    /// <summary>A wrong face was tapped.</summary>
    public bool HasErred => lives < Hearts;

    protected override Label ClockLabel => timer;

    protected override bool ClockRuns => isPlaying;

    static JDP_GameManager Game => JDP_GameManager.Instance;

    /// <summary>All is explained: the first line is said.</summary>
    public void nextTutorialBox()
    {
        tutorial.Active = false;
        gameplay.Active = true;
        setQuestion();
        canClick = false;
        Object.Later(FirstLook, () => canClick = true);
        Run(Murmur());
    }

    public void checkAnswer(int answerID, SceneObject character)
    {
        if (!canClick || !isPlaying) return;
        canClick = isPlaying = false;
        questionText.PointTo(character.WorldPosition);
        if (answerID == Speaker) Praise(character);
        else Comfort(answerID, character);
    }

    public void setQuestion() => Ask(isSkipped: false);

    /// <param name="isSkipped">Then another line comes, if there is one.</param>
    void Ask(bool isSkipped)
    {
        int others = questions.Count - 1;
        listID = others == 0 ? 0 : isSkipped ? (listID + 1 + Chance.Whole(0, others)) % questions.Count : Chance.Whole(0, questions.Count);
        ShowFaces();
        questionText.Say(questions[listID], questionsSign[listID].Asked);
        newQuestion.Play();
        isPlaying = true;
    }

    public void skipQuestion()
    {
        if (!canClick || !isPlaying) return;
        skipNScore.Play();
        Ask(isSkipped: true);
    }

    /// <summary>Opens or closes the score. The clock waits meanwhile.</summary>
    public void showScore()
    {
        if (!canClick || end.IsTaken) return;
        bool opens = !scoreBox.Active;
        if (opens) skipNScore.Play();
        scoreBox.Active = opens;
        isPlaying = !opens;
    }

    /// <summary>The information card has been read.</summary>
    public void closeBox()
    {
        foreach (SceneObject card in informationCards) card.Active = false;
        GoOn();
    }

    public void closeTimeRecord()
    {
        recordBox.Active = false;
        defeatTimeBox.Active = true;
    }

    public void closeLifeRecord()
    {
        recordBox.Active = false;
        if (lives == 0) defeatLifeBox.Active = true;
    }

    protected override void OnTimeUp() => End(Game.getRecord() > oldRecord ? recordBox : defeatTimeBox);

    protected override void OnCreated()
    {
        base.OnCreated();
        numberOfQuestions = questions.Count;
        oldRecord = Game.getRecord();
        WriteScore();
    }

    /// <summary>The wrong one is puzzled, and whoever said it laughs: the child has learned it for the next time.</summary>
    void Comfort(int answerID, SceneObject character)
    {
        Image face = character.Find<Image>()!;
        face.Picture = wrongAnswerSprite[answerID];
        wrongAnswer.Play();
        lives--;
        lifeDisplay.Show(lives);
        character.ShakePosition(9, 0.4f);
        int speaker = Speaker;
        SceneObject right = Scenes.FindAll<JDP_Character>().First(it => it.ID == speaker).Object;
        right.Find<Image>()!.Picture = gladSprite[speaker];
        right.PunchPosition(new(0, 16), 0.6f, vibrato: 4);
        Run(Teach(face, answerID, right.Find<Image>()!));
    }

    /// <summary>The bubble points to whoever said it, and the line is heard to its end; a tap leads on.</summary>
    IEnumerator<Wait> Teach(Image wrong, int answerID, Image right)
    {
        yield return Wait.Seconds(Pointing);
        questionText.PointTo(right.Object.WorldPosition);
        questionText.Reveal(questionsSign[listID].Known);
        yield return Wait.Seconds(Looking);
        yield return questionText.Voice.Heard();
        if (lives == 0)
        {
            End(defeatLifeBox);
            yield break;
        }
        (wrong.Picture, right.Picture) = (charactersSprite[answerID], charactersSprite[Speaker]);
        NextQuestion();
    }

    /// <summary>Whoever said it and two others, in any order.</summary>
    void ShowFaces()
    {
        List<int> others = [.. Enumerable.Range(0, faces.Count).Where(face => face != Speaker)];
        others.Shuffle();
        List<int> three = [Speaker, .. others.Take(Windows - 1)];
        three.Shuffle();
        foreach (SceneObject face in faces) face.Active = false;
        foreach (var (i, face) in three.Index())
        {
            faces[face].Position = new((i - (Windows - 1) / 2f) * Apart, 0);
            faces[face].Active = true;
        }
    }

    void Praise(SceneObject character)
    {
        charac = character;
        taken.Play();
        character.Find<Image>()!.Picture = gladSprite[Speaker];
        questionText.Reveal(questionsSign[listID].Known);
        rightQuestions++;
        information++;
        if (rightQuestions > Game.getRecord()) Game.setRecord(rightQuestions);
        WriteScore();
        character.Order = 1;
        character.ScaleTo(character.Scale * Grows, 0.5f).Then(() =>
        {
            rightAnswer.Play();
            informationSound.Play();
            stars.From(questionText.WorldPosition);
            SceneObject shine = shineObject.Copy(character);
            shine.FadeTo(0, 2, Ease.Linear).Then(() => Run(AfterPraise(shine)));
        });
    }

    IEnumerator<Wait> AfterPraise(SceneObject shine)
    {
        shine.Destroy();
        yield return questionText.Voice.Heard();
        charac!.Order = 0;
        charac.Find<Image>()!.Picture = charactersSprite[Speaker];
        questions.RemoveAt(listID);
        questionsID.RemoveAt(listID);
        questionsSign.RemoveAt(listID);
        if (information >= CardEvery && informationID < informationCards.Count)
        {
            information = 0;
            informationSound.Play();
            informationCards[informationID++].Active = true;
        }
        else GoOn();
    }

    /// <summary>After the last line its card is read first.</summary>
    void GoOn()
    {
        if (rightQuestions >= numberOfQuestions) End(victoryBox);
        else charac!.ScaleTo(charac!.Scale / Grows, 0.5f).Then(NextQuestion);
    }

    void NextQuestion()
    {
        setQuestion();
        canClick = true;
    }

    void End(SceneObject box)
    {
        if (!end.Take()) return;
        isPlaying = false;
        questionText.Voice.Hush();
        box.Active = true;
    }

    IEnumerator<Wait> Murmur()
    {
        while (!end.IsTaken)
        {
            people.Play(0.25f);
            yield return Wait.Seconds(people?.Seconds ?? 1);
        }
    }

    void WriteScore()
    {
        scoreText.Text = $"{rightQuestions}";
        recordText.Text = string.Format(Texts.Get("record"), Game.getRecord());
    }
}
