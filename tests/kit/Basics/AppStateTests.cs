namespace Kelmo.Tests.Kit;

public sealed class AppStateTests
{
    [Fact]
    public void A_fresh_program_knows_no_child_yet()
    {
        using var world = new World();
        Assert.Equal((AppConstants.Theme.criancao, 0, (AppConstants.Age)0), (AppController.SELECTED_WEEK, AppController.USER_AGE, AppController.CURRENT_AGE));
        Assert.Equal((true, "-1", "none", false), (AppController.FirstTime, AppController.UserId, AppController.ParentId, AppController.IsLogged));
        Assert.Equal((0, 24, 52), ((int)AppConstants.Theme.none, (int)AppConstants.Theme.obompastor, (int)AppConstants.Theme.grandecomissao));
    }

    [Fact]
    public void Results_are_kept_for_each_theme_and_user()
    {
        using var world = new World();
        Assert.Equal("CLASS1_USER-1", AppGradeManager.GetInteractionKey());
        AppController.SELECTED_WEEK = AppConstants.Theme.filhoprodigo;
        AppController.UserId = "345";
        Assert.Equal("CLASS12_USER345_GRADE_", AppGradeManager.GRADE_KEY);
        Assert.Equal("CLASS3_USER345_GRADE_", AppGradeManager.GetBaseKeyForInteractionGrade(3));
    }

    [Fact]
    public void An_error_that_nobody_foresaw_has_a_message_too()
    {
        Assert.Equal("WarnsNErrors/Error_Http404", AppConstants.ERROR_DICTIONARY["httperror-404"]);
        Assert.Equal(AppConstants.ERROR_DICTIONARY["unknownerror"], AppConstants.ERROR_DICTIONARY["httperror-418"]);
        Assert.Equal(21, AppConstants.ERROR_DICTIONARY.Count);
    }
}
