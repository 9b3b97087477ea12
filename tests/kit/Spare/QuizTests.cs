using Dravon.Collections;
using Dravon.Loading;
using Dravon.Mekto.Fx;
using Dravon.Mekto.Quiz;

namespace Kelmo.Tests.Kit;

public sealed class QuizTests
{
    /// <summary>The parts follow each other as a tree is read; the first one only holds them.</summary>
    [Fact]
    public void A_quiz_goes_through_all_its_parts_in_order()
    {
        using var bench = new Engine.Bench();
        Picture picture = Art.Pen.Draw(Art.Things.Splash);
        foreach (string key in new[] { "meadow", "img-cow", "img-hen", "img-ant" }) LoadingManager.Library.Add(key, picture);
        var story = new List<string>();
        QuizOption yes = new(), no = new();
        var quiz = new QuizLevelManager
        {
            rootQuizData = new QuizData { thenSections = [Part("A", """["yes","no"]""", ["cow", "hen"], Part("A1", "", ["ant"])), null, Part("B", """["no","yes"]""", ["cow", "lost"])] },
            options = [yes, no],
            OnQuizStart = () => story.Add("start"),
            OnQuestionCorrect = () => story.Add("right"),
            OnQuestionWrong = () => story.Add("wrong"),
            OnQuizFinished = _ => story.Add("end"),
        };
        var praise = new FxFeedbackAudioSource();
        quiz.voiceOverSuccess = new FxFeedbackAudioSourceLocalizer { feedback = praise };
        quiz.OnQuestionLoad = () => story.Add($"question {quiz.currentQuestion} {yes.Value}");
        Scenes.Active.Add(new SceneObject("Quiz") { quiz, praise, quiz.voiceOverSuccess });
        bench.Seconds(1);
        Assert.Equal(["Well done!", "That’s right!", "You got it!"], praise.Clips.Select(clip => clip.Name));
        yes.CheckOption();
        quiz.CheckQuestion("Yes");
        for (int i = 0; i < 5; i++)
        {
            quiz.DelayToNextQuestion(1);
            bench.Seconds(1.1f);
        }
        Assert.Equal(["question 0 yes", "start", "right", "wrong", "question 1 yes", "question 0 yes", "question 0 no", "end"], story);
        Assert.Equal(["ERROR Question image asset not found."], bench.World.Log.Errors.Select(line => "ERROR " + line));
    }

    static QuizData Part(string name, string answers, string[] questions, params QuizData[] then) => new()
    {
        name = name,
        questions = [.. questions.Select(key => new QuizQuestion(key, "yes"))],
        customData = [new SerializedKeyStringPair("background", "meadow"), new SerializedKeyStringPair("default-options", answers)],
        thenSections = [.. then],
    };
}
